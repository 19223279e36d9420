// Texts on signs: "30", "-5！", "4×7", "8^4", or with its sign first what it does to the value: "×2", "x4", "/2".

const factorial = (n: number): number => (n <= 1 ? 1 : n * factorial(n - 1));

/** How much it adds to the value. */
export function gives(text: string, value: number): number {
  const [, a = '', sign = '', b = ''] = /^(-?[\d.]*)([×x/^!！]?)([\d.]*)$/.exec(text.replace(/^\+/, '')) ?? [];
  const [first, second] = [Number(a), Number(b)];
  if (sign === '×' || sign === 'x') return a ? first * second : value * (second - 1);
  if (sign === '/') return value / second - value;
  if (sign === '^') return first ** second;
  if (sign) return Math.sign(first) * factorial(Math.abs(first));
  return first;
}

/** A sign that adds something has a plus before it. */
export const onSign = (text: string): string => (/^[1-9]/.test(text) ? `+${text}` : text);
