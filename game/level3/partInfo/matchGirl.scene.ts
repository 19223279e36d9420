// A girl sells matches in the snow, and two ghosts wait for a fourth
// hand at mahjong. Whatever is warm keeps her from joining them.

import { path } from '../../../art/draw.ts';
import { drawing, drawProp, moving, type PropName, person } from '../../../art/index.ts';
import {
  type Art,
  area,
  collage,
  component,
  figure,
  group,
  type LevelScene,
  type Place,
  photoOf,
  picture,
} from '../../../workshop/kit/index.ts';
import { inTurn, toGive } from '../../stagecraft/tipWords.ts';
import { carried, claws, partInfoScene, touched } from './partInfo.scene.ts';

const GROUND = -660;
const WINDOW = { at: [-235, 90], size: 200 } as const;
const DOOR = { stands: [275, -215], size: 180 } as const;
const hidden = true;
const SNOW = collage([drawProp('soil', { color: '#b5dcff' }), 0, 0, 120], ['icon:snowflake', 0, -2, 46]);
const FROZEN_KETTLE = collage(['kettle', 0, 0, 100], ['icon:snowflake', 4, -14, 50]);

/** She sits in its door. */
const SNOW_HOUSE = drawing(
  () =>
    path('M-190 160V20A190 190 0 0 1 190 20V160Z', '#e8f4ff', 'stroke="#a9cdec" stroke-width="6"') +
    path(
      'M-186 -20H186M-150 -90H150M-186 60H186M-60 -168V-90M70 -168V-90M-120 -90V-20M130 -90V-20',
      'none',
      'stroke="#a9cdec" stroke-width="5"',
    ) +
    path('M-115 160V20A115 115 0 0 1 115 20V160Z', '#6f93bd'),
  () => ({ x: -193, y: -173, width: 386, height: 336 }),
);

const parents = photoOf([person('father', { mood: 'happy' }), person('mother', { mood: 'happy' })]);

const freezes = { motion: 'shake', mood: 'cold', seconds: 0.5 } as const;
const girl = person('girl', {
  pose: 'floor',
  hair: 'braid',
  wears: 'hoodie',
  color: 'wine',
  mood: 'cold',
  slots: {
    matches: { icon: 'draw:match', at: 'handLeft', size: 90 },
    scarf: { look: 'scarf' },
    after_win2: { look: 'blanket', hidden },
    shouji: { icon: 'mobile-phone', at: 'handRight', size: 90, hidden },
    beizi: { icon: 'hot-beverage', at: 'handRight', size: 90, hidden },
    shuihu: { icon: FROZEN_KETTLE, at: 'handRight', size: 90, hidden },
    kele: { icon: 'cup-with-straw', at: 'handRight', size: 90, hidden },
    tanzi: { icon: 'draw:wineJar', at: 'handRight', size: 110, hidden },
  },
  acts: {
    animation: freezes,
    next: freezes,
    right: { motion: 'happy', mood: 'joy' },
    while_1: { motion: 'hugSelf', mood: 'joy' },
    while_2: { motion: 'happy', mood: 'love' },
    while_3: { motion: 'clap', mood: 'joy' },
    while_4: { motion: 'phone', mood: 'joy', shows: ['shouji'] },
    while_5: { motion: 'idle', mood: 'smug' },
    while_6: { motion: 'crossArms', mood: 'happy' },
    drinks_7: { motion: 'drink', mood: 'cold', shows: ['tanzi'] },
    while_7: { motion: 'carry', mood: 'joy', shows: ['tanzi'] },
    while_8: { motion: 'drink', mood: 'joy', shows: ['beizi'] },
    at_9: { motion: 'drink', mood: 'cold', shows: ['shuihu'] },
    at_10: { motion: 'drink', mood: 'cold', shows: ['kele'] },
    at_win: { motion: 'fallAsleep', mood: 'asleep', seconds: 1.5, loop: false },
    at_win4: { motion: 'sleep', mood: 'asleep' },
  },
});
const ghost = (hair: 'fringe' | 'bun') =>
  person('ghost', {
    hair,
    mood: 'bored',
    slots: { tile: { icon: 'mahjong-red-dragon', at: 'handRight', size: 90 } },
    acts: {
      while_each: { motion: 'crossArms', mood: 'angry' },
      at_lose: { motion: 'haunt', mood: 'joy' },
    },
  });
const parent = (who: 'father' | 'mother') =>
  person(who, { skin: 'pale', mood: 'worried', acts: { at_start2: { motion: 'point', mood: 'worried' } } });
/** On their knees at her side. */
const hugging = (who: 'father' | 'mother') =>
  person(who, {
    skin: 'pale',
    pose: 'kneel',
    mood: 'worried',
    acts: { at_win3: { motion: 'hug', mood: 'happy' } },
  });
const woman = person('woman', {
  pose: 'desk',
  slots: {
    nvshouji: { icon: 'mobile-phone', at: 'handRight', size: 150 },
    nvbeizi: { icon: 'hot-beverage', at: 'handLeft', size: 150 },
  },
});
const floats = component('NodeAnimation', { size: 10, seconds: 3 });
const glows = component('NodeAnimation', { motion: 'beat', size: 8, seconds: 1.2 });

type Look = Art | PropName;
/** Its name in the tip, her words when she gets it, and those when it warms no more. */
type Warmth = readonly [name: string, says: string, next: string];
interface MatchGirl {
  readonly id: number;
  readonly name: string;
  readonly title: string;
  readonly street: Art;
  /** Whose wall the window and the door are in, if the street has none for them. */
  readonly house?: Art;
  /** The look of what stands about there. */
  readonly lamp: Look;
  /** Where it is while she warms herself at it. */
  readonly lampAt?: Place;
  readonly wood: Look;
  readonly leaves: Look;
  readonly warms: { readonly [part in 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8]: Warmth };
  readonly cold: { readonly [trap in 9 | 10]: string };
  readonly sounds?: LevelScene['sounds'];
}

export function matchGirl({
  street,
  house,
  lampAt = { stands: [225, GROUND], size: 170, scale: [-1, 1] },
  lamp,
  wood,
  leaves,
  warms,
  cold,
  ...level
}: MatchGirl) {
  const step = (id: keyof typeof warms, opens = '') => {
    const [name, says, next] = warms[id];
    return { id, tips: inTurn(opens, toGive(name, '女孩')), says: ['talk1', says], next: ['talk1', next] } as const;
  };
  return partInfoScene({
    component: 'MatchGirlLevelBase',
    ...level,
    levelType: '暖心',
    view: { at: [0, -400], width: 750 },
    bubbles: {
      talk1: { at: [20, -325], voice: 'girl', who: 'mainSk' },
      talk2: { at: [-110, -20], who: ['da', 'baba'], voice: 'man', mood: 'sad' },
      talk3: { at: [150, -30], who: 'mama', tail: 'right', voice: 'woman', mood: 'sad' },
      talk4: { at: [-245, -255], voice: 'ghost', who: 'nan1Sk' },
      talk5: { at: [255, -255], tail: 'right', voice: 'ghost', who: 'nan2Sk' },
    },
    lines: {
      start: ['talk1', '今天一盒火柴都没卖出去，回去要挨骂了', 3.5],
      start2: ['talk2', '那边有个小女孩快不行了，咱们去看看', 2.5],
      each: ['talk5', '居然还能坚持，真讨厌', 2.5],
      photo: ['talk1', '爸爸妈妈的照片，我随身带着'],
      lose: ['talk4', '终于都暗下来了，小妹妹，我们来索命了', 3.5],
      win: ['talk1', '身体暖和了，先睡一会吧', 1.5],
      win2: ['talk3', '可怜的孩子，这么冷还出来卖火柴', 3.5],
      win3: ['talk2', '咱们能做的不多，抱抱她，给她点温暖', 4.5],
      win4: ['talk1', '爸爸！！！妈妈！！！', 1.5],
      match: ['talk1', '火柴我自己有，得留着卖'],
    },
    vain: {
      picture: 'photo',
      pictureBox: 'photo',
      inHerHand: { mainSk: 'match' },
      mainNode: { mainSk: ['talk1', '腿冻麻了，我走不动'], else: 'match' },
      doorBox: ['talk1', '敲一下是风，敲两下是客人'],
      windowBox: ['talk1', '窗户冻住了，再敲一下'],
      treeBox: ['talk1', '树也在发抖，再摇一下'],
      nan1Sk: ['talk4', '我们不冷，我们就缺个人'],
      nan2Sk: ['talk5', '麻将桌都抬来了，可沉了'],
    },
    steps: [
      step(1),
      step(2),
      step(3),
      step(5),
      step(4, '双击窗户'),
      step(8, '双击窗户'),
      step(6, '双击大树'),
      step(7, '双击木门'),
      { id: 9, says: ['talk1', cold[9]], errorTips: '您已游戏失败，不能拖动水壶给女孩' },
      { id: 10, says: ['talk1', cold[10]], errorTips: '您已游戏失败，不能拖动可乐给女孩' },
    ],
    game: {
      street: picture(street),
      cloud: picture('icon:cloud', { at: [215, 478], size: 250, tint: '#7d8fd0' }), // only one moon
      snowfield: picture('snowField', { at: [0, -440], size: [900, 520] }),
      house: house ? picture(house, { at: [0, 15] }) : group({}),
      windowOpen: picture('windowFrame', { ...WINDOW, hidden }),
      nvSk: figure(woman, { at: [-235, -60], scale: 0.5, hidden }),
      door: picture(drawProp('door', { open: 1 }), { ...DOOR, hidden }),
      streetLamp: picture(lamp, { stands: [115, -205], size: 170, scale: [-1, 1] }),
      treeSk: figure(
        moving({ tree: drawProp('tree', { color: '#e2863f' }) }, { animation: 'still', animation2: 'shake' }),
        {
          at: [-60, -230],
          scale: 0.8,
        },
      ),
      before_win: group({
        nan1Sk: figure(ghost('fringe'), { at: [-245, -540], scale: 0.62, has: [floats] }),
        nan2Sk: figure(ghost('bun'), { at: [255, -540], scale: 0.62, has: [floats] }),
        zhuo: picture('roundTable', { stands: [-190, -560], size: 130 }),
        pai: picture('icon:mahjong-red-dragon', { at: [-190, -470], size: 50 }),
      }),
      after_win2: group(
        {
          baba: figure(hugging('father'), { at: [-105, -590], scale: 0.86, opacity: 215 }),
          mama: figure(hugging('mother'), { at: [125, -590], scale: 0.84, opacity: 215 }),
        },
        { hidden },
      ),
      /** They are still far off, and come in the end. */
      while_start2: group(
        {
          da: figure(parent('father'), { at: [-155, -240], scale: 0.4 }),
          ma: figure(parent('mother'), { at: [-85, -240], scale: 0.38 }),
        },
        { hidden },
      ),
      while_5: picture(SNOW_HOUSE, { at: [10, -470], hidden }),
      mainSk: figure(girl, { at: [10, -620], scale: 0.95 }),
      while_1: picture(lamp, { ...lampAt, hidden }),
      while_2: picture('moon', { at: [125, -390], size: 110, hidden }),
      while_6: group(
        {
          ye1: picture(leaves, { at: [-25, -515], size: 70 }),
          ye2: picture(leaves, { at: [45, -530], size: 70, angle: 60 }),
          ye3: picture(leaves, { at: [10, -580], size: 70, angle: 150 }),
        },
        { hidden },
      ),
      after_win4: picture('zzz', { at: [225, -330], size: 100, hidden, has: [glows] }),
      picture: picture(parents, { at: [-110, -600], size: 70, hidden }),
      fireSk: picture('fire', { at: [125, -590], size: 90, hidden, has: [glows] }),
      loseNode: claws([10, -560], 2.4),
      mainNode: area([260, 300], { at: [10, -460] }),
      inHerHand: area([60, 80], { at: [-100, -535] }),
      flakes1: picture('snow', { at: [-230, 240], size: 280 }),
      flakes2: picture('snow', { at: [230, 200], size: 280 }),
    },
    boxes: {
      windowBox: touched(drawProp('window', { night: 1, moonless: 1 }), WINDOW),
      phoneBox: carried(undefined, { at: [-190, 40], size: [80, 100], hidden }),
      coffeeBox: carried(undefined, { at: [-285, 40], size: [80, 100], hidden }),
      doorBox: touched('door', DOOR),
      wineJarBox: carried('wineJar', { stands: [275, -215], size: 90, hidden }),
      treeBox: touched([150, 220], { at: [-60, -90] }),
      leavesBox: carried(leaves, { at: [-60, -215], size: 100, hidden }),
      streetLampBox: carried(undefined, { at: [98, -20], size: [155, 340] }),
      moonBox: carried('moon', { at: [-150, 340], size: 100 }),
      pictureBox: touched(parents, { at: [-162, -590], size: 84 }),
      woodBox: carried(wood, { stands: [-320, GROUND], size: 100 }),
      snowDriftBox: carried(SNOW, {
        at: [-215, GROUND + 25],
        size: 120,
        reach: [110, 80],
      }),
      kettleBox: carried(FROZEN_KETTLE, { stands: [205, GROUND], size: 100 }),
      colaBox: carried('icon:cup-with-straw', { stands: [315, GROUND], size: 90 }),
      after_lose: picture('sheet', { size: [1200, 1800], tint: '#1c1426', opacity: 130, hidden }),
    },
  });
}
