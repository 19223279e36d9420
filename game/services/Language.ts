// All words are Chinese and shown as they stand. Another language would fill the table; the screens need not know.

import { Label } from '../../engine/label.ts';

/** Texts to show in the place of others. */
export const GameLanguage = new Map<string, string>();

const translated = (text: string): string => GameLanguage.get(text) || text;

/** Every text of every label passes here. */
export function speak(): void {
  Label.prepare = translated;
}

/** Puts values in the places of a text: %d takes a number, %s anything. What finds no place follows at the end. */
export function formatStr(format: string, ...values: readonly (string | number)[]): string {
  return values.reduce<string>((text, value) => {
    const place = typeof value === 'number' ? /%[ds]/ : /%s/;
    const words = translated(String(value));
    return place.test(text) ? text.replace(place, () => words) : `${text} ${words}`;
  }, translated(format));
}
