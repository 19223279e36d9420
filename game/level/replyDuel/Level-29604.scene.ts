// A girl is alone at home and lets nobody in, as she was told. Her parents have forgotten their keys.

import { rect } from '../../../art/draw.ts';
import { animal, drawing, person } from '../../../art/index.ts';
import { backdrop, conversation, figure, group, picture, touched } from '../../../workshop/kit/index.ts';
import { CHILD_ON_LEFT, leftTalk, rightTalk } from './replyDuel.scene.ts';

/**
 * Lets a place or a group be hidden with the bare word, as OUTSIDE and the parents' group do.
 */
const hidden = true;
/**
 * Shared by the girl and everybody at the door, the wolf and both parents included, so a motion
 * changed here changes on both sides of it. The const assertion keeps the motions and moods as
 * literal words instead of plain strings.
 */
const ACTS = {
  animation1: { motion: 'talk', mood: 'happy' },
  animation2: { motion: 'shake', mood: 'angry' },
  animation4: { motion: 'happy', mood: 'joy' },
} as const;
/**
 * The single visitors wait hidden in one and the same spot, at x 195 like the landing behind them.
 * The wolf takes it over with a scale of 1.35, which counts because it is written after the
 * spread. The parents come as two and need places of their own, at 120 and 285, so they don't use
 * this and are hidden once, through their group.
 */
const OUTSIDE = { at: [195, -465], scale: 1.02, hidden } as const;

/** The landing outside, and the wall with the door between them. */
const landing = drawing(
  () =>
    rect(0, 0, 420, 1700, '#cfd8e6') +
    rect(0, 1130, 420, 570, '#a9b4c8') +
    rect(0, 1118, 420, 14, '#bfc9d9') +
    rect(-16, 0, 32, 1700, '#8a5a44') +
    rect(-16, 640, 32, 500, '#c98a55') +
    rect(-30, 900, 60, 16, '#f0b429', 8),
  () => ({ x: -30, y: 0, width: 450, height: 1700 }),
);

/**
 * The visitors are listed in the order of the steps, from courier to parents, so a step that moves
 * has to take its visitor along. In the first five steps the first reply sends the caller away. In
 * the sixth no reply is right, and the deed takes over: a swipe on drawerBox shows phoneBox, and a
 * tap on that rings. The phone must start hidden, since the drawer takes the swipe only while the
 * phone isn't active. The deed names men_talk itself, because the one who picks up stands outside.
 * The sounds knock and ring are asked for by these names in the level class.
 */
export default conversation({
  id: 29604,
  name: '独自在家谁敲门',
  title: '别给坏人开门',
  levelType: '动脑',
  view: { at: [0, -120], width: 750 },
  sounds: { knock: { sound: 'knock' }, ring: { sound: 'phone' } },
  bubbles: {
    nv_talk: { ...leftTalk('girl', 90), who: 'nv' },
    men_talk: { ...rightTalk('man', 150), who: 'visitors' },
  },
  asks: 'men_talk',
  replies: 'nv_talk',
  lines: {
    '10001': ['nv_talk', '妈妈说了，一个人在家谁也不开'],
    '10002': ['nv_talk', '糟糕，妈妈的话我又当耳边风'],
    '10003': ['men_talk', '闺女真棒，能开门了吗'],
    '10003_2': ['nv_talk', '你俩没带钥匙，先在外面反省'],
  },
  steps: [
    {
      asks: '快递，开门签个字',
      replies: [
        ['放门口吧', '放门口吧，它自己会等我', '行，它比我有耐心'],
        ['马上开', '来了来了，我最爱拆快递', '里面是我，惊不惊喜'],
        ['我爸不在', '我爸不在，你进来等他', '那我就不客气了'],
      ],
    },
    {
      asks: '查水表的，开下门',
      replies: [
        ['表在楼道', '水表在楼道，您身后就是', '还真是，打扰了'],
        ['请进', '请进，水表在哪我也想知道', '小朋友真热情，我不走了'],
        ['等我妈回来', '我妈八点才回来', '那我七点半再来'],
      ],
    },
    {
      asks: '乖孙女，外婆来看你了',
      replies: [
        ['尾巴收一下', '外婆，你尾巴露出来了', '坏了，出门急没塞好'],
        ['外婆快进来', '外婆快进来，外面冷', '不冷，我有毛'],
        ['你牙真白', '外婆，你牙真白', '开门，给你近点看'],
      ],
    },
    {
      asks: '你爸让我来接你，快走',
      replies: [
        ['我爸叫啥', '那您说说，我爸叫什么', '叫，叫，他就叫爸'],
        ['等我穿鞋', '好呀，等我穿个鞋', '不用穿，叔叔扛你走'],
        ['有糖吗', '有糖我就跟你走', '有，出来就有'],
      ],
    },
    {
      asks: '楼上漏水，让我进去修',
      replies: [
        ['这是顶楼', '我家就是顶楼，楼上是天', '那漏的是雨，我走了'],
        ['快进来修', '快进来修，我还没学会游泳', '我也没带工具，带了麻袋'],
        ['我拿盆接', '我开门给您拿个盆', '门开了就行，盆不用'],
      ],
    },
    {
      asks: '是爸爸妈妈呀，不信你打电话',
      replies: [
        ['听着像', '听着像，那我开了啊', '等等，你怎么不核实一下'],
        ['不认识', '不认识，下一个', '白养你八年了'],
        ['明天再来', '今天客满，明天再来', '明天你上学谁送'],
      ],
      deed: ['men_talk', '喂，闺女，我就在门口呀'],
      tips: '下滑打开抽屉，点击手机',
    },
  ],
  game: {
    room: picture(backdrop('room', 'evening')),
    landing: picture(landing, { at: [195, 0] }),
    nv: figure(person('girl', { wears: 'playsuit', mood: 'worried', acts: ACTS }), CHILD_ON_LEFT),
    visitors: group({
      courier: figure(
        person('man', {
          wears: 'overalls',
          slots: { parcel: { icon: 'draw:carton', at: 'handLeft', size: 120 }, mask: { look: 'thiefMask' } },
          acts: ACTS,
        }),
        OUTSIDE,
      ),
      meter: figure(
        person('man', {
          wears: 'casual',
          color: 'navy',
          slots: { list: { icon: 'icon:clipboard', at: 'handLeft', size: 100 }, mask: { look: 'thiefMask' } },
          acts: ACTS,
        }),
        OUTSIDE,
      ),
      wolf: figure(
        animal('wolf', {
          mood: 'smug',
          slots: { curlers: { look: 'curlersHat' }, scarf: { look: 'scarf', color: 'pink' } },
          acts: ACTS,
        }),
        { ...OUTSIDE, scale: 1.35 },
      ),
      uncle: figure(
        person('man', {
          wears: 'suit',
          slots: { sweet: { icon: 'icon:lollipop', at: 'handLeft', size: 100 }, mask: { look: 'thiefMask' } },
          acts: ACTS,
        }),
        OUTSIDE,
      ),
      plumber: figure(
        person('man', {
          wears: 'burglar',
          slots: { sack: { icon: 'draw:sack', at: 'handLeft', size: 130 }, mask: { look: 'thiefMask' } },
          acts: ACTS,
        }),
        OUTSIDE,
      ),
      parents: group(
        {
          mum: figure(person('mother', { mood: 'happy', acts: ACTS }), { at: [120, -465], scale: 0.95 }),
          dad: figure(person('father', { mood: 'happy', acts: ACTS }), { at: [285, -465], scale: 0.95 }),
        },
        { hidden },
      ),
    }),
    imgNode: group({
      drawerBox: touched('nightstand', { stands: [-300, -480], size: 150 }),
      phoneBox: touched('phone', { stands: [-300, -350], size: 90, hidden }),
    }),
  },
});
