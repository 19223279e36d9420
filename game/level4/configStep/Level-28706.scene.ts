// Seven times two who look alike, and one of them is a villain in
// disguise. No villain can resist an audience. Neither can the policeman.

import { dot, rect } from '../../../art/draw.ts';
import { type Act, drawing, drawProp, type Layer, person, type RoleName } from '../../../art/index.ts';
import { backdrop, figure, group, picture, shadowless } from '../../../workshop/kit/index.ts';
import { LEDGE, pairTestScene, twin } from './pairTest.scene.ts';

/**
 * Later shapes paint over earlier ones, so each dark shape shows only where the lighter one above
 * it stops. The two dots have the same radius and sit 10 apart, which leaves a dark rim under the
 * button. The upper dot reaches to 44 - 46 = -2, above the origin, so the box has to begin at y -4
 * or the top would be cut. Pair 2 uses this drawing as its test and also in the hands of both.
 */
const redButton = drawing(
  () =>
    rect(0, 60, 140, 60, '#5f6675', 12) +
    rect(6, 54, 128, 50, '#8a93a5', 12) +
    dot(70, 54, 46, '#b8202c') +
    dot(70, 44, 46, '#f2415a'),
  () => ({ x: 0, y: -4, width: 140, height: 126 }),
);
/** The cloth, rolled up to its rod. */
const rolledCloth = shadowless(
  drawing(
    () => rect(0, 0, 352, 14, '#8a5a3c', 6) + rect(16, 10, 320, 48, '#f2596f', 22) + rect(30, 44, 292, 6, '#c93d54', 3),
    () => ({ x: 0, y: 0, width: 352, height: 340 }),
  ),
);
/**
 * Shared by the hanging cloth among the openers and by the rolled one in after_cloth, so that the
 * one takes the place of the other without a jump. The rolled drawing keeps a box of 352 by 340
 * although it paints only down to 10 + 48 = 58; without that tall box the roll would be fitted to
 * the whole place instead of lying along its top.
 */
const CLOTH = { at: [204, -562], size: [100, 110] } as const;
/**
 * Taken from the acts themselves, with undefined removed, so both twins must be given a motion and
 * the names follow the art library when it changes.
 */
type Motion = NonNullable<Act['motion']>;
/** The villain enjoys himself. */
const two = (who: RoleName, is: Motion, isnt: Motion, hasIs?: Layer, hasIsnt?: Layer) =>
  twin(who, { motion: is, mood: 'joy', has: hasIs }, { motion: isnt, mood: 'neutral', has: hasIsnt });

/** The road above the roofs, and the van on it that takes them away. */
const van = drawing(
  () =>
    rect(0, 66, 800, 26, '#a9a3b4') +
    rect(0, 66, 800, 7, '#cfcad8') +
    rect(90, 92, 26, 420, '#a9a3b4') +
    rect(684, 92, 26, 420, '#a9a3b4') +
    rect(150, 0, 500, 44, '#3b6fd4', 8) +
    rect(150, 0, 500, 9, '#8fb3f2', 4) +
    rect(150, 22, 500, 8, '#ffffff') +
    [200, 270, 530, 600].map(x => dot(x, 50, 17, '#3a3346') + dot(x, 50, 7, '#cfcad8')).join(''),
  () => ({ x: 0, y: 0, width: 800, height: 512 }),
);

/**
 * The acts are named after the lines they go with: at_win3 belongs to the line win3, and so on. On
 * win3 he bows with an evil face and says word for word what the villain of pair 1 says, and on
 * win4 the old woman remarks that she has heard it before. The three must change together: the
 * line win3, the `is` of pair 1 and the bow they share.
 */
const policeman = person('policeman', {
  mood: 'neutral',
  acts: {
    animation: { motion: 'crossArms', mood: 'neutral' },
    at_win: { motion: 'handsOnHips', mood: 'joy' },
    at_win3: { motion: 'bow', mood: 'evil' },
    at_lose: { motion: 'still', mood: 'shocked' },
  },
});

/**
 * In a pair, the first motion and prop given to two() are the villain's and go with `is`; the
 * second are the innocent's and go with `isnt`. The `is` texts are repeated in the play, so edit
 * both. Pairs 5 and 6 name an opener in `behind`, and the key also needs the chest that stands in
 * `game`. In pair 4 the villain holds nothing and dances only briefly, which is why its opening
 * line warns not to blink. The van is set 256 below the ledge, half of its drawn height of 512;
 * change one with the other.
 */
export default pairTestScene({
  id: 28706,
  name: '识破反派伪装',
  title: '识破反派伪装',
  levelType: '真假',
  view: { at: [0, -130], width: 740 },
  pick: '抓',
  bubbles: {
    talk1: { at: [0, 90], who: 'mainSk' },
    talk2: { at: [225, 60], who: 'after_win2', tail: 'right', voice: 'woman' },
  },
  lines: {
    start: ['talk1', '七个反派混进了菜市场'],
    start2: ['talk1', '他们装谁像谁，就是爱演'],
    lose: ['talk1', '有个好人在车上，反派下班了'],
    lose2: ['talk1', '我明天就去配眼镜'],
    win: ['talk1', '七个反派，全部抓齐'],
    win2: ['talk2', '好，太精彩了，啪啪啪'],
    win3: ['talk1', '谢谢，谢谢，请坐'],
    win4: ['talk2', '等等，这句我听过'],
  },
  vain: { chest: ['talk1', '锁着呢，里面是英雄的海报'], key: ['talk1', '这把小，开不了牢门'] },
  wrong: ['我真是来买葱的', '妈，我被抓了，先别下面条', '我平时连红灯都不闯'],
  openers: {
    key: { by: 'carry', was: 'icon:key', at: [330, -290], size: 74, front: true, onto: 'chest', ends: 'chest' },
    cloth: { by: 'up', was: drawProp('curtains'), ...CLOTH, front: true },
  },
  pairs: [
    {
      id: 1,
      asks: ['talk1', '反派最爱演，一捧场就飘'],
      test: ['icon:clapping-hands', '掌声'],
      who: two('farmer', 'bow', 'scared'),
      is: '谢谢，谢谢，请坐',
      isnt: '卖个菜也鼓掌，吓我一跳',
      looks: '鞠躬的',
      found: ['talk1', '卖菜的鞠什么躬，带走'],
    },
    {
      id: 2,
      asks: ['talk1', '红按钮，反派看见就手痒'],
      test: [redButton, '红按钮'],
      who: two(
        'nurse',
        'push',
        'think',
        { icon: redButton, at: 'handRight', size: 90, dx: -30 },
        { icon: redButton, at: 'handLeft', size: 90 },
      ),
      is: '别拦我，就按一下，一下',
      isnt: '这是去几楼的',
      looks: '手痒的',
      found: ['talk1', '按完了，是我的门铃'],
    },
    {
      id: 3,
      asks: ['talk1', '当反派的，怀里总得有点什么'],
      test: ['icon:cat', '猫'],
      who: two(
        'teacher',
        'talk',
        'no',
        { icon: 'cat', at: 'chest', size: 150, dy: 20 },
        { icon: 'draw:exerciseBook', at: 'handLeft', size: 100 },
      ),
      is: '我等你很久了，坐',
      isnt: '拿开，毛掉我教案上了',
      looks: '等很久的',
      found: ['talk1', '正常人抱猫，不这么说话'],
    },
    {
      id: 4,
      asks: ['talk1', '反派都想开演唱会，别眨眼'],
      test: ['icon:microphone', '话筒'],
      who: two('clerk', 'dance', 'wave', undefined, { icon: 'microphone', at: 'handLeft', size: 80 }),
      briefly: true,
      is: '没有啊，我刚才一动没动',
      isnt: '喂喂，妈妈我上电视了',
      looks: '跳过舞的',
      found: ['talk1', '没动？我可一下都没眨眼'],
    },
    {
      id: 5,
      asks: ['talk1', '反派最看不得英雄的脸'],
      test: ['poster', '海报'],
      behind: 'key',
      opens: '拖动钥匙到箱子',
      who: two(
        'oldMan',
        'write',
        'wave',
        { icon: 'pencil', at: 'head', size: 70, dx: 62, dy: 60, turn: 40 },
        { icon: 'draw:poster', at: 'handLeft', size: 120 },
      ),
      is: '我可没想给她画胡子，真没想',
      isnt: '能送我吗，我贴床头',
      looks: '带着笔的',
      found: ['talk1', '笔都夹耳朵上了，还没想'],
    },
    {
      id: 6,
      asks: ['talk1', '反派一笑，三条街都听得见'],
      test: ['icon:open-book', '笑话书'],
      behind: 'cloth',
      opens: '上滑布帘',
      who: two('worker', 'laugh', 'think'),
      is: '哈，哈哈，哈哈哈哈哈',
      isnt: '没听懂，能再讲一遍吗',
      looks: '大笑的',
      found: ['talk1', '笑得都打雷了，就是你'],
    },
    {
      id: 7,
      asks: ['talk1', '最后这俩，大白天看不出来'],
      test: ['lightSwitch', '电闸'],
      by: 'down',
      who: two('doctor', 'wave', 'scared', undefined, { icon: 'sewing-needle', at: 'handRight', size: 80 }),
      is: '天黑了，终于轮到我出场了',
      isnt: '谁关的灯，我还缝着针呢',
      dark: true,
      looks: '高兴的',
      found: ['talk1', '摸黑还摆造型，带走'],
    },
  ],
  ledge: group({}),
  game: {
    market: picture(backdrop('street')),
    che: picture(van, { at: [0, LEDGE.y - 256] }),
    tan: picture('stall', { stands: [0, -225], size: 330 }),
    mainSk: figure(policeman, { at: [0, -330], scale: 0.74 }),
    after_win2: figure(
      person('oldWoman', {
        mood: 'happy',
        acts: { animation: { motion: 'clap', mood: 'joy' }, at_win4: { motion: 'still', mood: 'shocked' } },
      }),
      { at: [225, -400], scale: 0.84, hidden: true },
    ),
    chest: picture('chest', { at: [102, -565], size: 92 }),
    // It goes with the pair that it was for.
    after_cloth: group({ before_asks_7: picture(rolledCloth, CLOTH) }, { hidden: true }),
  },
});
