/** A sheet as a tree: small, and only as much of XML as drawings use. */
export interface Element {
  tag: string;
  attributes: Record<string, string>;
  children: (Element | string)[];
}

const token =
  /<!--[\s\S]*?-->|<\?[\s\S]*?\?>|<!\w[^>]*>|<\/([\w:-]+)\s*>|<([\w:-]+)((?:\s+[\w:-]+\s*=\s*(?:"[^"]*"|'[^']*'))*)\s*(\/?)>|[^<]+/g;

export function parseXml(text: string, name: string): Element {
  const root: Element = { tag: "", attributes: {}, children: [] };
  const open = [root];
  let end = 0;
  for (const match of text.matchAll(token)) {
    if (match.index !== end) throw new Error(`${name}: can't read "${text.slice(end, end + 40)}"`);
    end = match.index + match[0].length;
    const top = open[open.length - 1];
    if (match[1]) {
      if (top.tag !== match[1]) throw new Error(`${name}: </${match[1]}> closes <${top.tag}>`);
      open.pop();
    } else if (match[2]) {
      const element: Element = { tag: match[2], attributes: readAttributes(match[3]), children: [] };
      top.children.push(element);
      if (!match[4]) open.push(element);
    } else if (!match[0].startsWith("<") && match[0].trim()) top.children.push(match[0]);
  }
  if (end !== text.length) throw new Error(`${name}: can't read "${text.slice(end, end + 40)}"`);
  if (open.length > 1) throw new Error(`${name}: <${open[open.length - 1].tag}> is never closed`);
  return elements(root)[0];
}

function readAttributes(text: string): Record<string, string> {
  const found: Record<string, string> = {};
  for (const [, key, double, single] of text.matchAll(/([\w:-]+)\s*=\s*(?:"([^"]*)"|'([^']*)')/g)) {
    found[key] = double ?? single;
  }
  return found;
}

export function writeXml(element: Element | string): string {
  if (typeof element === "string") return element;
  const attributes = Object.entries(element.attributes).map(
    ([key, value]) => ` ${key}="${value.replaceAll('"', "&quot;")}"`,
  );
  return `<${element.tag}${attributes.join("")}>${element.children.map(writeXml).join("")}</${element.tag}>`;
}

export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** A whole SVG file that shows the piece `box` of a drawing, `size` pixels large. */
export function svgText(box: Box, size: { width: number; height: number }, children: Element[]): string {
  return writeXml({
    tag: "svg",
    attributes: {
      xmlns: "http://www.w3.org/2000/svg",
      "xmlns:xlink": "http://www.w3.org/1999/xlink",
      viewBox: `${box.x} ${box.y} ${box.width} ${box.height}`,
      width: String(size.width),
      height: String(size.height),
    },
    children,
  });
}

export function elements(parent: Element): Element[] {
  return parent.children.filter((child) => typeof child !== "string");
}
