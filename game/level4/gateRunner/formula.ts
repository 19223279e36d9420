// Formulas on gates: "+30", "-8", "*2", "/2", "2^3" or "5!".

/** The whole number that a text begins with. */
const int = (text: string) => Number.parseInt(text, 10) || 0;

export const factorial = (n: number): number => (n <= 1 ? 1 : n * factorial(n - 1));

/** In some levels "3*2" is six more, in the others "*2" doubles what there is. */
export type Times = 'scaled' | 'value';

/** How much a gate adds to the value. A number without a sign adds nothing. */
export function optionValue(text: string, current: number, times: Times = 'scaled'): number {
  const amount = amountOf(text, current, times);
  return text.includes('-') && amount !== 0 ? -amount : amount;
}

function amountOf(text: string, current: number, times: Times): number {
  const [a = '', b = ''] = text.split(/[*/^]/);
  if (text.includes('*')) return times === 'scaled' ? Math.abs(int(a)) * int(b) : Math.abs(current) * (int(b) - 1);
  if (text.includes('/')) return a ? Math.floor(Math.abs(int(a)) / int(b)) : Math.floor(current / int(b)) - current;
  if (text.includes('^')) return Math.abs(int(a)) ** int(b);
  if (text.includes('!')) return factorial(Math.abs(int(text)));
  return /[+-]/.test(text) ? Math.abs(int(text)) : 0;
}

/** The same in levels whose gates name the new value at once; halves may remain. */
export function assignedValue(text: string, current: number): number {
  const [a = '', b = ''] = text.split(/[*/^]/);
  let value = current;
  if (text.includes('*')) value = a ? Math.abs(int(a)) * int(b) : value * int(b);
  if (text.includes('/')) value = toTenths((a ? int(a) : value) / int(b));
  if (text.includes('^')) value = Math.abs(int(a)) ** int(b);
  if (text.includes('!')) value = factorial(Math.abs(int(text)));
  return /[+-]/.test(text) ? value + int(text) : value;
}

/** "assigned" gates name the new value, all others what they add. */
export type Sums = Times | 'assigned';

/** The change that a gate brings, whatever its level writes on it. */
export const formulaToValue = (text: string, current: number, sums: Sums): number =>
  sums === 'assigned' ? assignedValue(text, current) - current : optionValue(text, current, sums);

/** Halves go away from zero. */
const toTenths = (value: number) => (Math.sign(value) * Math.round(Math.abs(value) * 10)) / 10;
