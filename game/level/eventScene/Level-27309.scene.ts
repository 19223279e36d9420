// She can't sing, and it is her turn. Somebody behind the curtain can.
// Between them and fame lies a road with a plastic bag on its light.

import { rect } from '../../../art/draw.ts';
import { byItself, drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, button, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

const hidden = { hidden: true } as const;
const girl = person('woman', {
  wears: 'princess',
  shoes: 'heels',
  shoeColor: 'red',
  mood: 'worried',
  slots: {
    microphone: { icon: 'microphone', at: 'handRight', size: 100 },
    water: { look: 'wet', ...hidden },
  },
  acts: {
    at_s2_now: { motion: 'shout', mood: 'joy' },
    at_s2: { motion: 'still', mood: 'shocked' },
    at_s3_now: { motion: 'jump', mood: 'joy' },
    at_s3: { motion: 'still', mood: 'shocked' },
    walks: { motion: 'walk', mood: 'happy' },
    sad: { motion: 'still', mood: 'sad' },
  },
});
const singer = person('woman', {
  hairColor: 'black',
  wears: 'overalls',
  hair: 'ponytail',
  mood: 'happy',
  slots: { headset: { look: 'headphones', color: 'teal' } },
  acts: {
    sings: { motion: 'shout', mood: 'joy' },
    at_win2: { motion: 'scared', mood: 'shocked' },
    at_win3: { motion: 'coverEars', mood: 'dizzy' },
  },
});
const seller = person('woman', { wears: 'casual', mood: 'joy', acts: { at_s2_3: { motion: 'shout', mood: 'joy' } } });
const worker = person('worker', {
  hair: 'wavy',
  hairColor: 'brown',
  color: 'orange',
  mood: 'happy',
  acts: { at_s3_3: 'jump' },
});
const choice = (text: string, x: number) =>
  group({ click: area([0, 0]), btn: button(text, [250, 96]) }, { at: [x, -590], size: [250, 96] });
const RIGHT = '您的操作已失误，正确操作为：右滑后面的幕布，拖动出来的歌手给女孩';

/** Her later looks. A clock brings the next years. */
const later = (
  name: string,
  wall: Parameters<typeof backdrop>[0],
  who: Parameters<typeof figure>[0],
  things: Items = {},
) => ({
  [name]: group(
    {
      [`di_${name}`]: picture(backdrop(wall)),
      ...things,
      [`nv_${name}`]: figure(who, { at: [0, -430], scale: 1 }),
      [`zhong_${name}`]: carried('wallClock', { at: [-250, -560], size: 120 }),
    },
    hidden,
  ),
});
const old = person('oldWoman', { color: 'red', acts: { animation: { motion: 'laugh', mood: 'joy' } } });
const broken = (x: number) => picture(drawProp('window', { broken: 1 }), { at: [x, -120], size: 190 });
const LAMP = { stands: [60, -135], size: [110, 380] } as const;
/** The pavement on this side of the road. */
const pavement = drawing(
  () => rect(0, 0, 750, 12, '#c9bfb8') + rect(0, 12, 750, 300, '#dfd8d1'),
  () => ({ x: 0, y: 0, width: 750, height: 312 }),
);
const bricks = (x: number) => picture('brick', { stands: [x, -440], size: 190 });

export default eventScene({
  id: 27309,
  name: '三秒过马路',
  title: '帮她当上歌星',
  loses: { at: 'end', back: 'first', seconds: 120 },
  levelType: '动脑',
  view: { at: [0, -60], width: 740 },
  bubbles: {
    nv_talk: {
      at: [40, 165],
      who: [
        ...['nv_s2', 'nv_s2_2', 'nv_s2_3', 'nv_s2_4', 'nv_s3', 'nv_s3_2', 'nv_s3_3', 'nv_s3_4', 'nv_s4_3'],
        ...['nv5', 'geshou6', 'nv1', 'nv4'],
      ],
    },
    geshou_talk: { at: [165, 60], who: ['geshou', 'geshou5', 's1_lian_box'], tail: 'right', voice: 'girl' },
    lu_talk: { at: [-215, -190], who: 'nv4' },
    hou_talk: { at: [205, 30], who: 'lian6', tail: 'right', voice: 'woman' },
  },
  lines: {
    start: ['nv_talk', '轮到我上台了，可我五音不全'],
    start2: ['geshou_talk', '啦啦啦，台上谁呀'],
    road: ['lu_talk', '三秒后开播，灯上咋套个袋子'],
    red: ['lu_talk', '红灯咋一直不变呀'],
    splashed: ['nv_talk', '妆洗了，节目也播完了'],
    s2_now: ['nv_talk', '啊'],
    s2: ['nv_talk', '我一开口，全场玻璃都碎了'],
    s2_2: ['nv_talk', '赔不起，我就改行卖玻璃'],
    s2_3: ['nv_talk', '五年了，一唱就有订单'],
    s2_4: ['nv_talk', '八十了，一唱，碎的是假牙'],
    s3_now: ['nv_talk', '嘿'],
    s3: ['nv_talk', '我就跳了一下，台塌了'],
    s3_2: ['nv_talk', '塌得挺齐，拆迁队要我了'],
    s3_3: ['nv_talk', '五年了，跳一下拆一栋，包年打折'],
    s3_4: ['nv_talk', '八十了，跳广场舞，广场没了'],
    s4_3: ['nv_talk', '没当上歌星，我播天气，天天有雨'],
    famous: ['nv_talk', '天天张嘴好累，把钟给我拨快点'],
    win: ['nv_talk', '社恐好了，我敢站前面了'],
    win2: ['hou_talk', '那你张嘴，这回我来唱'],
    win3: ['hou_talk', '啊'],
  },
  steps: [
    { id: 1, tips: '右滑幕布，|拖动唱歌的女孩给台上的女孩', says: ['nv_talk', '我张嘴，你出声，工资对半'] },
    { id: 2, tips: '上滑红绿灯上的塑料袋', says: ['lu_talk', '绿了绿了，冲'] },
    { id: 3, tips: '拖动墙上的钟给女孩' },
    { id: 11, trap: true, errorTips: RIGHT },
    { id: 12, trap: true, errorTips: RIGHT },
  ],
  vain: {
    nv1: ['nv_talk', '话筒有了，就缺个会唱的'],
    daizi_deng: 'red',
    che: ['lu_talk', '司机大哥，你慢点'],
    zhong: ['nv_talk', '钟拿来，我自己拨'],
    nv5: ['nv_talk', '再唱两年我嘴就歪了'],
    geshou5: ['geshou_talk', '我嗓子没事，她嘴酸'],
    xie: ['geshou_talk', '幕布后面没人，啦啦啦'],
    geshou: ['geshou_talk', '我社恐，只敢在后面唱'],
    nv4: ['lu_talk', '袋子底下，是不是还有个灯'],
    dianshitai: ['lu_talk', '电视台就在对面，就是过不去'],
    haibao: ['nv_talk', '海报印错人了，印成唱的那个'],
  },
  sounds: { car: { sound: 'car' }, splash: { sound: 'splash' } },
  game: {
    s1: group({
      stage: picture(backdrop('stage')),
      xie: picture(byItself({ shoes: 'boots', color: 'brown' }), { at: [165, -222], size: 66 }),
      s1_geshou_box: carried(
        undefined,
        { at: [165, -50], size: [150, 380], hidden: true },
        { geshou: figure(singer, { at: [0, -190], scale: 0.78 }) },
      ),
      s1_lian_box: touched('curtains', { at: [165, -20], size: [250, 410] }),
      nv1: figure(girl, { at: [-95, -420], scale: 1 }),
      nv1_box: area([220, 520], { at: [-95, -160] }),
      s1_left_btn: choice('开口唱', -170),
      s1_right_btn: choice('边唱边跳', 170),
    }),
    ...later('s2', 'stage', girl, {
      boli7: picture('shards', { at: [-230, -440], size: 150 }),
      boli8: picture('shards', { at: [230, -440], size: 150 }),
    }),
    ...later('s3', 'stage', girl, { keng3: picture('icon:hole', { at: [0, -440], size: 420 }) }),
    ...later('s2_2', 'shop', seller, { boli1: broken(-250), boli2: broken(250) }),
    ...later('s2_3', 'garage', seller, {
      boli3: broken(-260),
      boli4: broken(-90),
      boli5: broken(90),
      boli6: broken(260),
    }),
    ...later('s2_4', 'stage', old, {
      ya1: picture(drawProp('icon:tooth', { broken: 1 }), { at: [-170, -440], size: 80 }),
      ya2: picture(drawProp('icon:tooth', { broken: 1 }), { at: [160, -450], size: 80 }),
    }),
    ...later('s3_2', 'street', worker, { zhuan1: bricks(-230), zhuan2: bricks(230) }),
    ...later('s3_3', 'rooftop', worker, {
      zhuan3: bricks(-260),
      zhuan4: bricks(0),
      zhuan5: bricks(260),
      nan08: figure(person('boss', { mood: 'worried' }), { at: [235, -430], scale: 0.9 }),
    }),
    ...later('s3_4', 'park', old, { keng: picture('icon:hole', { at: [0, -440], size: 420 }) }),
    ...later('s4_3', 'office', girl, { yu: picture('icon:cloud-with-rain', { at: [210, 60], size: 220 }) }),
    s4: group(
      {
        street: picture(backdrop('street')),
        dianshitai: picture(drawProp('sign', { plain: 1 }), { stands: [285, -130], size: 150 }),
        tai: words('电视台', { letters: 30 }, { at: [285, -22] }),
        hong: picture(drawProp('trafficLight', { on: 'red' }), LAMP),
        lv: picture(drawProp('trafficLight', { on: 'green' }), { ...LAMP, ...hidden }),
        daizi_deng: area([110, 380], { at: [60, 60] }),
        s4_daizi: touched('plasticBag', { at: [60, 90], size: 150 }),
        miao: words('3', { letters: 120, color: '#ff5a4f', rim: '#ffffff', rimWidth: 12 }, { at: [185, 190] }),
        shui: picture('puddle', { at: [-120, -450], size: 210 }),
        che: picture('carRear', { at: [600, -400], size: 260 }),
        near: picture(pavement, { at: [0, -708] }),
        nv4: figure(girl, { at: [-250, -620], scale: 0.78 }),
        zhong_s4: carried('wallClock', { at: [40, -600], size: 120, hidden: true }),
        shuihua: picture('drops', { at: [-210, -430], size: 240, hidden: true }),
      },
      hidden,
    ),
    s5: group(
      {
        houtai: picture(backdrop('room', 'festive')),
        haibao: picture('poster', { at: [-210, 235], size: 130 }),
        zhong: carried('wallClock', { at: [-75, 195], size: 120 }),
        nv5: figure(girl, { at: [-110, -420], scale: 1 }),
        nv5_box: area([220, 520], { at: [-110, -160] }),
        geshou5: figure(singer, { at: [170, -420], scale: 0.92 }),
      },
      hidden,
    ),
    s6: group(
      {
        stage6: picture(backdrop('stage')),
        xie6: picture(byItself({ shoes: 'heels', color: 'red' }), { at: [205, -238], size: 76 }),
        lian6: picture('curtains', { at: [205, -20], size: [250, 410] }),
        geshou6: figure(singer, { at: [-60, -420], scale: 1.05, starts: 'sings' }),
        after_win3: group(
          {
            sui1: picture('shards', { at: [-250, -440], size: 150 }),
            sui2: picture('shards', { at: [190, -440], size: 150 }),
          },
          hidden,
        ),
      },
      hidden,
    ),
  },
});
