// The loser of the quarrel washes the dishes. She is six, and her brother keeps his marks in a drawer.

import { drawIcon, drawing, drawProp, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import {
  area,
  backdrop,
  bar,
  carried,
  conversation,
  DUEL,
  figure,
  group,
  picture,
  STRUCK,
  touched,
  words,
} from '../../../workshop/kit/index.ts';

const CHEST = { stands: [0, -468], scale: 0.9 } as const;
const SIBLING = { slots: STRUCK, acts: { ...DUEL, animation3: { motion: 'cry', mood: 'cry' } } } as const;
/** Eight points out of a hundred. */
const paper = drawing(() => drawIcon('page-facing-up').svg() + written('8分', -32, -84, 64, 44, '#e8344e'));
const EXAM = { icon: paper, size: 90, hidden: true } as const;
const name = (text: string, x: number) =>
  words(text, { letters: 24, color: '#ffffff', rim: '#4a3558' }, { at: [x, 361] });

export default conversation({
  id: 30200,
  name: '他说一句我回俩',
  title: '跟哥哥吵架吵赢',
  loses: { at: 'score' },
  levelType: '搞笑',
  view: { at: [0, -95], width: 750 },
  bubbles: {
    girl_talk: { at: [-195, 0], mood: 'smug' },
    boy_talk: { at: [195, 0], tail: 'right', mood: 'angry' },
    mum_talk: { at: [40, 110], mood: 'angry', who: 'mum' },
  },
  asks: 'boy_talk',
  replies: 'girl_talk',
  lines: {
    start: ['mum_talk', '又吵，谁吵输了谁洗碗'],
    lose: ['mum_talk', '输了是吧，碗在这呢'],
    win: ['mum_talk', '行，这碗你洗到过年'],
    marks: ['mum_talk', '什么八分，拿来我看看'],
  },
  steps: [
    {
      asks: '我早出生两年，就该排你前面',
      replies: [
        ['那叫插队', '早出生两年，那叫插队'],
        ['我比你新', '晚两年，那我比你新', '新来的，排后面'],
        ['我是你妹', '那我还是你妹呢', '对呀，妹妹倒水去'],
      ],
    },
    {
      asks: '冰箱里的布丁是你吃的吧',
      replies: [
        ['勺在你手里', '那勺子，怎么在你手里'],
        ['它先馋我', '是它先馋我的，我还手', '你承认了，妈'],
        ['不是我', '不是我，我吃的是草莓味', '还有草莓味的呀'],
      ],
    },
    {
      asks: '你房间像猪窝，我天天去都迷路',
      replies: [
        ['那你天天来', '猪窝，那你天天来，你是啥'],
        ['我收拾', '我这就去收拾', '顺便把我的也收了'],
        ['给你画地图', '那我给你画张地图', '画大点，我看不清'],
      ],
    },
    {
      asks: '我个子高，什么高的都归我管',
      replies: [
        ['高处的碗', '那碗摞这么高，归你洗'],
        ['下雨先湿', '个子高，下雨你先湿', '我打伞，你淋着'],
        ['我会长', '等着，我明年就长高', '明年，我也长'],
      ],
    },
    {
      asks: '我看你看了三小时电视，作业呢',
      replies: [
        ['你写啥了', '你看我三小时，那你写啥了'],
        ['照你的写', '写完了，照着你的写的', '完了，那你也八，没事'],
        ['看完就写', '我看完这集就写', '这集，一共八十集'],
      ],
    },
    {
      asks: '妈最疼的就是我',
      replies: [
        ['是头疼', '对，看你作业她头最疼'],
        ['也疼我', '妈也疼我呀', '疼你，那是顺便'],
        ['问妈去', '我不信，我问妈去', '去，顺便说碗是你的'],
      ],
    },
    {
      asks: '数到七你就闭嘴，我最烦八',
      replies: [
        ['八八八', '七，八，八，八，八'],
        ['我数到六', '那我数到六就闭嘴', '闭，现在就闭'],
        ['七上八下', '七上八下，我心里慌', '慌就对了'],
      ],
    },
    {
      asks: '我是大人，我不跟小孩吵架',
      replies: [
        ['跟小孩吵', '巧了，我就爱跟小孩吵'],
        ['我都六岁了', '我才不是小孩，我都六岁了', '六岁，牙都没换完'],
        ['我也是大人', '那我也是大人', '那碗，大人洗'],
      ],
    },
    {
      asks: '反正我考得比你好，抽屉你别碰',
      replies: [
        ['真厉害', '哥，你真厉害'],
        ['考几分', '真的呀，考了几分'],
        ['我没考', '我们一年级，不考试'],
      ],
      deed: '那抽屉里这张八分是谁的',
      tips: '下滑打开抽屉，|拖动试卷给哥哥',
    },
  ],
  game: {
    room: picture(backdrop('kitchen')),
    mum: figure(
      person('mother', {
        slots: { apron: { wear: 'apron' }, shijuan: { ...EXAM, at: 'handRight' } },
        mood: 'bored',
        acts: { animation1: { motion: 'talk', mood: 'angry' } },
      }),
      {
        at: [0, -380],
        scale: 0.88,
      },
    ),
    boy: figure(
      person('schoolboy', {
        ...SIBLING,
        slots: {
          ...STRUCK,
          shijuan: { ...EXAM, at: 'handRight', flip: true },
          shaozi: { icon: 'spoon', at: 'handLeft', size: 84 },
        },
        mood: 'smug',
      }),
      {
        at: [225, -465],
        scale: [-1.2, 1.2],
      },
    ),
    girl: figure(person('girl', { ...SIBLING, acts: { ...SIBLING.acts, at_904: { motion: 'talk', mood: 'smug' } } }), {
      at: [-225, -465],
      scale: 1.2,
    }),
    chouti1: picture('drawers', CHEST),
    chouti2: picture(drawProp('drawers', { open: 1 }), { ...CHEST, hidden: true }),
    bowls: group(
      Object.fromEntries(
        Array.from({ length: 8 }, (_, i) => [
          `bowl${i}`,
          picture('bowl', { stands: [i < 5 ? -45 : 50, (i % 5) * 28], size: 96 }),
        ]),
      ),
      { at: [0, -266] },
    ),
    imgNode: group({
      slideBox_1: touched([200, 210], { at: [0, -375] }),
      moveBox_1: carried(
        'icon:page-facing-up',
        { at: [0, -290], size: 130, hidden: true },
        {
          marks: words('8分', { letters: 44, color: '#e8344e' }, { at: [0, 10] }),
        },
      ),
    }),
    checkArea: area([200, 440], { at: [225, -250] }),
    bars: group({
      hers: bar('progress2', 'rose', { at: [-130, 395] }),
      his: bar('progress1', 'secondary', { at: [130, 395] }),
      me: name('我', -130),
      him: name('哥哥', 130),
    }),
  },
});
