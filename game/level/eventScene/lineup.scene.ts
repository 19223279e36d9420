// People in rows who all claim to be the same are told apart. The row at the back comes first, and everybody looks through a
// gap.

type Depth = readonly [y: number, scale: number];

export function inRows(
  counts: readonly number[],
  back: Depth,
  front: Depth,
  width = 720,
): { readonly at: readonly [x: number, y: number]; readonly scale: number }[] {
  return counts.flatMap((count, row) => {
    const depth = counts.length > 1 ? row / (counts.length - 1) : 1;
    const [y, scale] = [0, 1].map(i => back[i]! + (front[i]! - back[i]!) * depth) as [number, number];
    const gap = width / Math.max(...counts);
    return Array.from({ length: count }, (_, i) => ({
      at: [(i - (count - 1) / 2) * gap, y + ((i * 3) % 2) * 8] as const,
      scale,
    }));
  });
}
