// Reads property lists, the form in which sprite sheets tell their frames.

const TOKEN = /<(\/?)([a-z]+)[^>]*?(\/?)>([^<]*)/g;
const ENTITIES: Readonly<Record<string, string>> = {
  '&lt;': '<',
  '&gt;': '>',
  '&quot;': '"',
  '&apos;': "'",
  '&amp;': '&',
};
const plain = (text: string) => text.replace(/&(lt|gt|quot|apos|amp);/g, found => ENTITIES[found]!);

export function parsePropertyList(xml: string): Record<string, unknown> {
  const tokens = [...xml.slice(Math.max(0, xml.search(/<plist/))).matchAll(TOKEN)];
  let next = 0;

  const readList = (end: string, read: () => void) => {
    while (next < tokens.length && !(tokens[next]![1] && tokens[next]![2] === end)) read();
    next++;
  };
  const readValue = (): unknown => {
    const [, , tag, empty, text] = tokens[next++]!;
    if (tag === 'true' || tag === 'false') {
      if (!empty) next++;
      return tag === 'true';
    }
    if (tag === 'dict') {
      const record: Record<string, unknown> = {};
      if (!empty) {
        readList('dict', () => {
          const key = plain(tokens[next]![4]!);
          next += 2;
          record[key] = readValue();
        });
      }
      return record;
    }
    if (tag === 'array') {
      const list: unknown[] = [];
      if (!empty) readList('array', () => list.push(readValue()));
      return list;
    }
    if (!empty) next++;
    return tag === 'integer' || tag === 'real' ? Number(text) : plain(text!);
  };

  next = tokens.findIndex(token => token[2] === 'dict');
  if (next < 0) throw new Error('not a property list');
  return readValue() as Record<string, unknown>;
}
