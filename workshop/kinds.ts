/** The kinds of fun that levels are. Each has a mode of its own, with all its levels. */
export const MODES = {
  1: { Name: '主线', shortName: '动脑' },
  2: { Name: '真假难辨', shortName: '真假' },
  3: { Name: '逆袭变美', shortName: '变美' },
  4: { Name: '火眼金睛', shortName: '找茬' },
  5: { Name: '人间温情', shortName: '暖心' },
  6: { Name: '大师挑战', shortName: '大师' },
  7: { Name: '笑出声来', shortName: '搞笑' },
} as const;
export type LevelType = (typeof MODES)[keyof typeof MODES]['shortName'];
