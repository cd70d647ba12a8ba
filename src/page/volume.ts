/** The two master volumes. Silence is not 0: some phones end what plays at 0, and music would not come back. */
export const loud = 1;
export const silent = 0.0001;
