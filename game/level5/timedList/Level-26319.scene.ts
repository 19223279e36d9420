// Dust shows where everything has stood on her dressing table. Only the lipstick is missing, and the dog looks very well today.

import { dot, oval, rect, repeat } from '../../../art/draw.ts';
import { animal, drawing, type PropName, person } from '../../../art/index.ts';
import { backdrop, figure, picture, touched } from '../../../workshop/kit/index.ts';
import { placing } from './placing.scene.ts';

const top = drawing(
  () =>
    rect(0, 0, 740, 400, '#c98a52', 26) +
    rect(12, 12, 716, 360, '#e3cdb6', 20) +
    repeat(46, i => oval(40 + ((i * 157) % 660), 30 + ((i * 89) % 320), 5 + (i % 3), 3, '#f3e6d8')),
  () => ({ x: 0, y: 0, width: 740, height: 400 }),
);
const mirror = drawing(
  () =>
    oval(170, 130, 170, 130, '#f2c14e') +
    oval(170, 130, 152, 113, '#cfeaf5') +
    dot(60, 60, 14, '#ffffff', 'opacity=".6"'),
  () => ({ x: 0, y: 0, width: 340, height: 260 }),
);

/** Her things. The last five are in the bag, and the dog lies on the lipstick. */
const THINGS: readonly (readonly [name: string, icon: PropName, says?: string])[] = [
  ['香水', 'perfume', '一喷，邻居都知道我出门了'],
  ['粉饼', 'compact', '镜子太小，一次只照得下半张脸'],
  ['面霜', 'creamJar', '省着用，就剩一勺了'],
  ['眉笔', 'browPencil', '左眉右眉，从来不熟'],
  ['遮瑕膏', 'tube'],
  ['腮红', 'makeup'],
  ['耳环', 'earrings', '两只都在，不敢相信'],
  ['发夹', 'hairClip', '买一百个，只剩这一个'],
  ['乳液', 'icon:lotion-bottle'],
  ['指甲油', 'icon:nail-polish', '干要十分钟，蹭掉要一秒'],
  ['蝴蝶结', 'icon:ribbon'],
  ['戒指', 'icon:ring', '自己买的，自己送的'],
  ['手镜', 'icon:mirror', '照一下，还是我'],
  ['墨镜', 'icon:sunglasses', '没化妆的日子，全靠它'],
  ['眼镜', 'icon:glasses'],
  ['香皂', 'icon:soap'],
  ['海绵', 'icon:sponge'],
  ['剃刀', 'icon:razor'],
  ['刷子', 'icon:paintbrush'],
  ['眼影盘', 'eyePalette', '四十八色，用过两色'],
  ['手包', 'icon:clutch-bag'],
  ['钱包', 'icon:purse', '钱都在桌上了'],
  ['帽子', 'icon:womans-hat'],
  ['手套', 'icon:gloves'],
  ['剪刀', 'icon:scissors'],
  ['别针', 'icon:safety-pin'],
  ['宝石', 'icon:gem-stone', '塑料的，戴出了真的气势'],
  ['手表', 'icon:watch', '停了两年，一天准两回'],
  ['牙刷', 'icon:toothbrush'],
  ['扇子', 'icon:folding-hand-fan'],
  ['口红', 'lipstick', '终于齐了，等等'],
  ['化妆包', 'icon:handbag', '鼓鼓的，按住捏捏看'],
  ['眼线笔', 'icon:pen'],
  ['唇线笔', 'icon:crayon'],
  ['手链', 'icon:prayer-beads', '解它花的时间，够我再睡一觉'],
  ['棉线', 'icon:thread'],
  ['小熊', 'icon:teddy-bear', '你也化妆呀'],
];
const [LIPSTICK, BAG] = [31, 32] as const;
const [ACROSS, DOWN, SIZE] = [90, 72, 66] as const;
const printOf = (i: number) => [((i % 8) - 3.5) * ACROSS, 2 - Math.floor(i / 8) * DOWN] as const;
const liesAt = (i: number): readonly [number, number, number] => {
  const angle = ((i * 47) % 80) - 40;
  if (i === LIPSTICK - 1) return [230, -590, 0];
  if (i >= BAG) return [-330 + (i - BAG) * 82, -618, angle];
  const place = i === BAG - 1 ? LIPSTICK - 1 : i;
  if (place < 10) return [-334 + ((place * 7) % 10) * 73, -392, angle];
  const row = Math.floor((place - 10) / 7); // the others leave the dog his place
  return [-334 + ((place * 5) % 7) * 73, -452 - row * 62, angle];
};

/** He may be carried about, and doesn't mind. */
const sleeper = {
  peeps: picture('lipstick', { at: [-44, -58], angle: 70, size: [20, 48] }),
  asleep: figure(animal('dog', { mood: 'asleep' }), { at: [0, -74], scale: 0.5 }),
};

export default placing({
  id: 26319,
  name: '口红滚哪去了',
  title: '把化妆品放回印子上',
  levelType: '搞笑',
  TimerNum: 240,
  view: { at: [0, 110], width: 740 },
  bubbles: {
    she: { at: [10, 246], tail: 'right', voice: 'woman' },
    dog: { at: [90, -395], tail: 'right', voice: 'girl' },
  },
  lines: {
    start: ['she', '幸好三年没擦灰，印子都在'],
    open_31: ['she', '口红在你肚皮底下，还装睡'],
    spilled: ['she', '我说包咋这么沉'],
    win: ['she', '这口红咋短了一截'],
    win2: ['dog', '约会带上我吧，我都化好了'],
  },
  vain: {
    item31: ['she', '它装睡呢，多摸它一会儿'],
    after_32: ['she', '扣子紧，得按住不放'],
    else: ['she', '灰里的印子对不上'],
  },
  behind: {
    bedroom: picture(backdrop('room', 'evening')),
    glass: picture(mirror, { at: [0, 136] }),
    girl: figure(
      person('woman', {
        mood: 'worried',
        acts: { at_win: { motion: 'think', mood: 'worried' }, at_win2: { motion: 'still', mood: 'shocked' } },
      }),
      {
        at: [0, -66],
        scale: 0.58,
      },
    ),
    table: picture(top, { at: [0, -150] }),
    after_open_31: figure(
      animal('dog', {
        mood: 'smug',
        slots: { lips: { look: 'lipstick' } },
        acts: { at_win2: { motion: 'happy', mood: 'joy' } },
      }),
      { at: [115, -655], scale: 0.66, hidden: true },
    ),
  },
  before: {
    after_32: touched([SIZE, SIZE], { at: printOf(BAG - 1), hidden: true }),
  },
  cards: THINGS.map(([name, icon, says], i) => ({
    id: i + 1,
    name,
    icon,
    size: SIZE,
    at: printOf(i),
    lies: liesAt(i),
    shape: true as const,
    hidden: i >= BAG,
    ...(i === LIPSTICK - 1 && { cover: sleeper }),
    tip: `${i >= BAG ? '长按化妆包，' : i === LIPSTICK - 1 ? '长按小狗，' : ''}拖动${name}到它的印子`,
    ...(says && { says: ['she', says] as const }),
  })),
});
