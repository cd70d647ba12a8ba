import { type Element, elements } from "./xml.ts";

/**
 * Writes out every `<use>` of a sheet, so that a face or a whole figure is drawn once: `#_120` is a group of
 * its own, `heroine-front.svg#_120` one of another sheet, `heroine-front.svg` everything that sheet shows.
 * `read` gives the root of another sheet.
 */
export function borrow(root: Element, read: (file: string) => Element): Element {
  const copy = (element: Element, home: Element, borrowed: boolean): Element => {
    const { id, href = "", ...attributes } = element.attributes;
    if (element.tag !== "use") {
      const children = element.children
        .filter((child) => typeof child === "string" || !borrowed || isShown(child))
        .map((child) => (typeof child === "string" ? child : copy(child, home, borrowed)));
      return { ...element, attributes: borrowed ? attributes : element.attributes, children };
    }
    const [file, part] = href.split("#");
    const other = file ? read(file) : home;
    const found = part ? [brought(find(other, part))] : elements(other).filter(isShown);
    if (!found[0]) throw new Error(`There is no ${href}`);
    return { tag: "g", attributes, children: found.map((part) => copy(part as Element, other, true)) };
  };
  return copy(root, root, false);
}

const isShown = ({ tag, attributes }: Element) => tag !== "defs" && !attributes["data-hidden"];

/** What is asked for by name shows, though its own sheet may hide it. */
function brought(element?: Element): Element | undefined {
  if (!element) return;
  const { "data-hidden": _, ...attributes } = element.attributes;
  return { ...element, attributes };
}

function find(parent: Element, id: string): Element | undefined {
  for (const element of elements(parent)) {
    const found = element.attributes.id === id ? element : find(element, id);
    if (found) return found;
  }
}
