// The shell's sounds by key: their places under /audio of the bundle "local".

const FURNITURE = Array.from({ length: 19 }, (_, i) => i + 1);

export const musicCofig: Readonly<Record<string, string>> = {
  a_gift: '/gift',
  a_homeBg: '/bgm',
  a_bg2: '/bgm_2',
  a_normalBg: '/bgm',
  a_success: '/victory',
  a_star: '/vulko_qiv_star',
  a_flyGold: '/gold_collectcoin',
  a_coinSound: '/vulko_qiv_coinSound',
  a_zan: '/handclap',
  a_dontzan: '/vulkb_qiv_flower',
  a_build_hammer: '/furniture/hammer',
  ...Object.fromEntries(FURNITURE.map(number => [`a_build_${number}`, `/furniture/${number}`])),
};
