// The boss has heard every excuse there is, and he stands with his back to the window, in front of which the true ones pass by.
// Half of what passes is on his board already: colleagues have used it.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, moving, person } from '../../../art/index.ts';
import {
  backdrop,
  CHAT,
  conversation,
  figure,
  group,
  hearts,
  picture,
  window,
  words,
} from '../../../workshop/kit/index.ts';

const hidden = true;
/** Comes by while question N stands, and is gone with the next one. */
const passes = (question: number, things: Parameters<typeof moving>[0]) => ({
  [`before_${question + 1}`]: group({
    [`after_${question}`]: figure(
      moving(things, { animation: 'still', [`once_${question}`]: 'comeLeft' } as { readonly animation: 'still' }),
      { at: [0, -120], hidden },
    ),
  }),
});

/** In place of the office's own window. */
const wall = drawing(() => rect(0, 0, 760, 400, '#e5eaf1'));

/** The excuses that he has heard, as he has drawn them up. */
const USED = [
  'icon:giraffe',
  'icon:dog-face',
  'icon:alarm-clock',
  'icon:t-rex',
  'icon:low-battery',
  'icon:umbrella-with-rain-drops',
] as const;
const paper = drawing(() => rect(-104, -135, 208, 270, '#8a6a4a', 10) + rect(-95, -126, 190, 252, '#ffffff', 5));

const boss = person('boss', {
  idle: 'daiji',
  mood: 'angry',
  shoes: 'slippers',
  shoeColor: 'pink',
  slots: { pillow: { icon: 'draw:pillow', at: 'handRight', size: 150, hidden } },
  acts: {
    ...CHAT,
    at_6: { motion: 'lookAround', view: 'back' },
    at_win: { motion: 'idle', mood: 'sleepy', shows: ['pillow'] },
  },
});
const late = person('clerk', {
  idle: 'daiji',
  mood: 'worried',
  hair: 'messy',
  slots: { drops: { look: 'sweat' } },
  acts: { ...CHAT, at_lose: { motion: 'cry', mood: 'cry' }, at_win: { motion: 'idle', mood: 'shocked' } },
});
const old = '这个借口昨天用过了';

export default conversation({
  id: 24869,
  component: 'AnswerLevelBase',
  name: '迟到借口大全',
  title: '找个老板没听过的借口',
  loses: { at: 3, back: 'step' },
  levelType: '搞笑',
  view: { at: [0, -165], width: 640 },
  bubbles: {
    boss_talk: { at: [190, -85], tail: 'right', mood: 'angry', who: 'boss' },
    late_talk: { at: [-190, -85], who: 'late' },
  },
  faces: { '201_1': 'worried', '601_1': 'happy' },
  asks: 'boss_talk',
  replies: 'late_talk',
  lines: {
    start: ['late_talk', '十点了，路上的事说出来谁信呀'],
    start2: ['boss_talk', '白板上画的，我都听过了'],
    lose: ['boss_talk', '借口都不换新的，收拾东西吧'],
    win: ['boss_talk', '早说嘛，我也是，枕头分你一半'],
  },
  steps: [
    {
      asks: '九点上班，你咋才到',
      replies: [
        ['给长鼻子让路', '有位长鼻子过马路', '这个我倒是头回听说'],
        ['给长脖子让路', '有位长脖子过马路', '长颈鹿？白板上第一个就是'],
        ['闹钟坏了', '闹钟坏了', old],
      ],
    },
    {
      asks: '那咋不坐公交',
      replies: [
        ['公交在逃命', '公交被鹅追，不敢停', '是有鹅，我拖鞋都差点跑丢'],
        ['公交在追鹅', '公交追着鹅跑，不停站', '哪有车敢追鹅，反了吧'],
        ['下雨挤不上', '下大雨，挤不上去', '雨伞在白板上画着呢，换一把'],
      ],
    },
    {
      asks: '那你跑来呀',
      replies: [
        ['鞋上天了', '刚跑两步，鞋被鸟叼了', '我说楼下咋有只鸟在试鞋'],
        ['鞋喂狗了', '刚跑两步，鞋被狗叼了', '又是狗，小王的鞋也是它叼的'],
        ['撞长脖子了', '刚跑两步，撞上长颈鹿了', '白板上那只？它还没走呀'],
      ],
    },
    {
      asks: '打个电话也行呀',
      replies: [
        ['借给祖先了', '手机借给猴子了，还没说完', '我说谁打来的，光喊不说话'],
        ['手机没电', '手机没电了', old],
        ['借给孙子了', '手机借给我孙子了', '你才二十五，哪来的孙子'],
      ],
    },
    {
      asks: '你家不就在对面吗',
      replies: [
        ['我家涨上去了', '本来是，刚才飘走了', '房价涨得是有点高'],
        ['我家降下来了', '我家降下来了', '房子还会降？谁信呀'],
        ['迷路了', '我迷路了', '过条马路也能迷路'],
      ],
    },
    {
      asks: '我回头看看，外面有啥',
      replies: [
        ['我睡过头了', '其实，我睡过头了', '终于有一句真的了'],
        ['恐龙过马路', '刚才还有恐龙过马路', '恐龙也在白板上，你快上黑板了'],
        ['大象还没走', '大象还没走呢', '窗户外面啥也没有'],
      ],
    },
  ],
  game: {
    room: picture(backdrop('office')),
    wall: picture(wall, { at: [0, 288] }),
    street: window(
      [530, 250],
      {
        view: picture(backdrop('street'), { at: [0, 90], scale: 0.7 }),
        ...passes(1, {
          elephant: { what: 'icon:elephant', at: [125, 0], scale: 0.32 },
          giraffe: { what: 'icon:giraffe', at: [-110, 0], scale: 0.42 },
        }),
        ...passes(2, {
          bus: { what: 'icon:oncoming-bus', at: [-90, 0], scale: 0.6 },
          goose: { what: 'icon:swan', at: [60, 0], scale: 0.6 },
          goose2: { what: 'icon:swan', at: [150, 0], scale: 0.6 },
        }),
        ...passes(3, {
          bird: { what: 'icon:bird', at: [120, -120], scale: 0.8 },
          shoe: { what: 'icon:mans-shoe', at: [60, -150], scale: 0.7 },
          dog: { what: 'dog', at: [-110, 0], scale: 0.5 },
          shoe2: { what: 'icon:mans-shoe', at: [-52, -38], scale: 0.6 },
        }),
        ...passes(4, {
          lamp: { what: drawProp('streetLamp'), at: [170, 0], scale: 0.6 },
          monkey: { what: 'icon:monkey', at: [120, -110], scale: 1.2 },
          phone: { what: 'icon:mobile-phone', at: [60, -140], scale: 0.7 },
        }),
        ...passes(5, {
          house: { what: 'icon:house', at: [120, -45], scale: 0.2 },
          balloon: { what: 'icon:balloon', at: [85, -150], scale: 0.6 },
          balloon2: { what: 'icon:balloon', at: [120, -160], scale: 0.6 },
          balloon3: { what: 'icon:balloon', at: [155, -150], scale: 0.6 },
        }),
      },
      { at: [0, 200] },
    ),
    frame: picture('windowFrame', { at: [0, 200], size: [640, 290] }),
    board: group(
      {
        paper: picture(paper),
        title: words('听过的', { letters: 34 }, { at: [0, 98] }),
        ...Object.fromEntries(
          USED.map((icon, i) => [
            `used${i}`,
            picture(icon, { at: [i % 2 === 0 ? -44 : 44, 44 - Math.floor(i / 2) * 62], size: 58 }),
          ]),
        ),
      },
      { at: [0, -348] },
    ),
    late: figure(late, { at: [-190, -490], scale: 0.72 }),
    boss: figure(boss, { at: [190, -490], scale: [-0.72, 0.72] }),
    hearts: hearts(3),
  },
});
