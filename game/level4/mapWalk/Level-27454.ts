import type { SlotsOf } from '../../common/scene.ts';
import type scene from './Level-27454.scene.ts';
import { MapWalkLevelBase } from './MapWalkLevelBase.ts';

type Slot = SlotsOf<typeof scene, 'nv'>;

/** Where nobody's words cover her. */
const ASIDE = [-215, -330] as const;
const SWEATY: readonly Slot[] = ['chouqi', 'zang'];
/** What a bath takes along. */
const TRACES: readonly Slot[] = [...SWEATY, 'shangkou', 'pang_touyun', 'shou_touyun'];
const CLOTHES: readonly Slot[] = ['shou_lifu_yifu', 'shou_maoyi_yifu', 'shou_jiuyifu'];
const PLUMP = {
  gengpang_ren: 'pang_ren',
  gengpang_xiezi: 'pang_xiezi',
  gengpang_jiuyifu: 'pang_jiuyifu',
  gengpang_lifu_yifu: 'pang_lifu_yifu',
  gengpang_maoyi_yifu: 'pang_maoyi_yifu',
} as const;
const THIN = {
  gengpang_ren: 'shouren',
  gengpang_xiezi: 'shou_xiezi',
  gengpang_jiuyifu: 'shou_jiuyifu',
  gengpang_lifu_yifu: 'shou_lifu_yifu',
  gengpang_maoyi_yifu: 'shou_maoyi_yifu',
  zamao: 'shou_zamao',
} as const;

const WEARS = {
  1: { shows: ['jianshenka'] },
  12: { shows: ['naichaka'] },
  2: { shows: ['gengpang_lifu_yifu'], hides: ['gengpang_jiuyifu'] },
  3: { shows: ['gengpang_maoyi_yifu'], hides: ['gengpang_jiuyifu'] },
  4: { shows: ['shou_bailifu_yifu'], hides: ['shou_yujin'] },
  5: { shows: ['shou_shuiyi_yifu'], hides: ['shou_yujin'] },
  6: { shows: ['shou_lifu_yifu'], hides: ['shou_yujin'] },
} as const;

const EFFECTS = {
  2: [
    [{ used: [], hides: ['jianshenka', 'naichaka'], seconds: 0 }], // she has shown it
    [
      { used: [30], does: 'outdoors', shows: [...SWEATY, 'pang_touyun'] },
      { used: [13], does: 'lanqiu', shows: [...SWEATY, 'toubao'] },
      { used: [14], does: 'tiaosheng', shows: [...SWEATY, 'pang_touyun'] },
    ],
    [
      { used: [15, 25], turns: THIN },
      { used: [23], turns: PLUMP, shows: ['shou_touyun'] },
      { used: [15], turns: PLUMP },
      { used: [25], turns: PLUMP },
      { used: [16], shows: ['shou_touyun'] },
      { used: [11], shows: ['zhangou'] },
      { used: [24], shows: ['pang_kouke'] },
    ],
  ],
  3: [
    [
      {
        used: [28, 27],
        does: 'bath',
        hides: [...CLOTHES, ...TRACES, 'pang_toufazang'],
        shows: ['shou_yujin', 'shou_sanfa'],
      },
      { used: [28], does: 'bath', hides: [...CLOTHES, ...TRACES], shows: ['shou_yujin'] },
      { used: [32], hides: ['chouqi'], seconds: 0 },
      { used: [17], hides: ['zang', 'shangkou'], seconds: 0 },
      { used: [31], hides: ['chouqi'], seconds: 0 },
    ],
    [
      { used: [27], unused: [28], hides: ['pang_toufazang'], shows: ['shou_sanfa'] },
      { used: [26], hides: ['pang_toufazang'], shows: ['shou_gankutoufa'] },
      { used: [9], shows: ['toufabaifen'] },
      { used: [19], hides: ['chouqi'] },
    ],
  ],
  4: [
    [
      { used: [8], hides: ['chou', 'heiyanquan', 'meimaochou'] },
      { used: [20], shows: ['shou_bailian'] },
      { used: [21], shows: ['shou_nongzhuang'] },
      { used: [22], hides: ['meimaochou'] },
    ],
    [
      { used: [29], hides: ['shou_zamao', 'shou_sanfa'], shows: ['hair'] },
      { used: [18], hides: ['shou_sanfa'], shows: ['shou_baozhatou'] },
      { used: [7], shows: ['fajia'] },
      { used: [10], shows: ['liangjingjing'] },
    ],
  ],
} as const;

/** He would know her anywhere by what she orders, no matter what she does to herself. */
export default class Level27454 extends MapWalkLevelBase<typeof scene, 'nv'> {
  protected override get stays() {
    return [4, 5];
  }
  protected override get wears() {
    return WEARS;
  }
  protected override get effects() {
    return EFFECTS;
  }

  protected override async won() {
    await this.glide('moveRole', { x: this.at('moveRole').x + 750 }, 0.5);
    this.enter('nv', 'jiesuan', ASIDE);
    this.playAnimation('nv', 'xiao');
    this.show('blackBg', 'jiesuan');
    await this.speak('10005');
  }

  /** The street judges her by her clothes. */
  protected override async lost() {
    await this.speak('10003');
    const picture = this.lookOf({
      jiesuan2: ['shou_bailifu_yifu', 'shou_yujin'],
      jiesuan3: ['gengpang_maoyi_yifu', 'pang_maoyi_yifu', 'shou_maoyi_yifu', 'shou_shuiyi_yifu'],
      jiesuan4: ['gengpang_lifu_yifu', 'pang_lifu_yifu', 'shou_lifu_yifu'],
    });
    this.hide('moveRole');
    this.enter('nv', picture ?? 'jiesuan5', ASIDE);
    this.playAnimation('nv', 'ku');
    this.show(picture ?? 'jiesuan5');
    await this.speak('10004');
  }
}
