/**
 * Turns marked-up text into a tree: one pattern finds the tag pairs of a level, and recursion
 * splits what stands between them.
 */
export type Span = {tag: string; attributes: Record<string, string>; content: (string | Span)[]}

/** Splits "Go to <bold>Settings</bold>" into plain runs and spans, which may nest. */
export const parseSpans = (text: string): (string | Span)[] => {
  const parts: (string | Span)[] = []
  let end = 0
  // The backreference asks for a closing tag of the same name; a tag without one stays plain text.
  for (const match of text.matchAll(/<(\w+)((?:\s+\w+="[^"]*")*)>([\s\S]*?)<\/\1>/g)) {
    const [whole, tag, attributes, content] = match
    if (match.index > end) parts.push(text.slice(end, match.index))
    parts.push({
      tag,
      attributes: Object.fromEntries(
        [...attributes.matchAll(/(\w+)="([^"]*)"/g)].map(([, name, value]) => [name, value]),
      ),
      content: parseSpans(content),
    })
    end = match.index + whole.length
  }
  if (end < text.length) parts.push(text.slice(end))
  return parts
}
