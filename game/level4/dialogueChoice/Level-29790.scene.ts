// Grandmother forwards twelve pictures to the family, and her granddaughter
// has to say which are true. The last one is grandmother at twenty.

import { line, rect } from '../../../art/draw.ts';
import { type BackdropName, drawing, drawProp, drawUi, person } from '../../../art/index.ts';
import {
  backdrop,
  conversation,
  figure,
  fullLength,
  group,
  picture,
  shadowless,
  window,
  words,
} from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';

const hidden = true;
/** From the kite to whoever flies it. */
const string = drawing(
  () => line('-60,-60 0,20 66,70', '#4a3558', 4),
  () => ({ x: -66, y: -66, width: 136, height: 140 }),
);
/** Two pictures side by side, each with ice of its own. */
const poles = drawing(
  () =>
    [-284, 10]
      .map((x, i) => rect(x, -180, 274, 360, i ? '#8fb8ea' : '#a9dcf2') + rect(x, 96, 274, 90, '#f4fbff'))
      .join('') + rect(-10, -180, 20, 360, '#4a3558'),
  () => ({ x: -284, y: -180, width: 568, height: 360 }),
);
const GROUND = -150;
const [TRUE, FALSE] = ['真的', '假的'];

/** A picture in the chat. `after` points out what tells the truth about it. */
const post = (place: BackdropName, things: Items, after: Items) =>
  window(
    [560, 350],
    {
      ground: group({ wall: picture(backdrop(place)) }, { at: [0, 130], scale: 0.78 }),
      ...things,
      after: group(after, { hidden }),
    },
    { hidden },
  );
const ring = (x: number, y: number, size = 110) => ({
  ring: picture('icon:hollow-red-circle', { at: [x, y], size }),
});
const says = (text: string, x: number, y: number, letters = 26) =>
  words(text, { letters, color: '#ffffff', rim: '#4a3558' }, { at: [x, y] });
/** A picture that fills the screen when it is tapped. */
const large = (things: Items): Items => ({
  ...things,
  lens: picture(shadowless('icon:magnifying-glass-tilted-left'), { at: [235, -130], size: 64 }),
});
const small = (who: ReturnType<typeof person>, x: number, scale = 0.5) => figure(who, { at: [x, GROUND], scale });

const fake = (asks: string, said: string, answer: string, naive: string, laugh: string) => ({
  asks,
  replies: [
    [FALSE, said, answer],
    [TRUE, naive, laugh],
  ] as const,
});
const real = (asks: string, said: string, answer: string, doubt: string, laugh: string) => ({
  asks,
  replies: [
    [TRUE, said, answer],
    [FALSE, doubt, laugh],
  ] as const,
});

const kite = {
  string: picture(string, { at: [110, 10] }),
  ufo: picture('icon:flying-saucer', { at: [40, 85], size: 170 }),
  man: small(person('man', { mood: 'smug' }), 190, 0.45),
};

export default conversation({
  id: 29790,
  name: '真的假的',
  title: '看图辨真假',
  loses: { at: 'end' },
  levelType: '动脑',
  view: {
    at: [10, 15],
    width: 620,
    of: { ground: group({ wall: picture(backdrop('village')) }, { at: [0, 130], scale: 0.9 }), ...kite },
  },
  bubbles: {
    nai_talk: { at: [-200, -178], who: 'naiSk' },
    nv_talk: { at: [205, -190], who: 'nvSk', tail: 'right' },
  },
  asks: 'nai_talk',
  replies: 'nv_talk',
  lines: {
    start: ['nai_talk', '宝贝，帮奶奶看看，是真的不'],
    lose: ['nai_talk', '前面有看错的，我都转给两百人了'],
    win: ['nv_talk', '奶奶，这张您怎么现在才发'],
    win2: ['nai_talk', '等你能分清真假了再发'],
  },
  steps: [
    fake('老李钓了条大鱼', '假的，鱼身上还贴着条码', '难怪他钓鱼带钱包', '真的，他手都酸了', '他是提袋子提的'),
    real('冰箱里能找到老花镜', '真的，在鸡蛋旁边', '我找了三天，原来它怕热', '假的，谁放冰箱里', '我放的，我忘了'),
    real(
      '坏了的钟每天也能准两次',
      '真的，它等着时间来找它',
      '比你爷爷准时',
      '假的，坏了就是坏了',
      '它一动不动，十点十分就到了',
    ),
    real('乌龟跑赢了兔子', '真的，兔子还在后面睡着呢', '我就说早睡不如早起', '假的，乌龟腿那么短', '腿短，可它没睡觉'),
    fake('一百年前的老照片', '假的，他手里拿着手机', '一百年前，打给谁呀', '真的，颜色都黄了', '那是我泼的茶'),
    fake('外星人来村口了', '假的，飞碟上还拴着线', '老王又放他的新风筝了', '真的，快跑', '跑啥，我还想要张合影'),
    real(
      '企鹅没见过北极熊',
      '真的，一个住南一个住北',
      '那它俩也没吵过架，真好',
      '假的，动物园里不就有',
      '图上画的是野生的',
    ),
    fake('你表姐在海边度假', '假的，海是一块布', '怪不得她下午还来借酱油', '真的，她晒黑了', '那是她家灯暗'),
    fake('隔壁的鸡飞上房了', '假的，旁边还搭着梯子', '它倒是走上去的', '真的，鸡有翅膀', '有翅膀，它也嫌累'),
    fake('你数学考了一百分', '假的，前面的1是我加的', '我看着也像蜡笔', '真的，我可聪明了', '那你再写个1给我看看'),
    real(
      '你爷爷找不着拖鞋',
      '真的，他在找床底的拖鞋',
      '找着找着就起不来了',
      '假的，拖鞋就在床边',
      '在床这头，他找的是那头',
    ),
    real('这个美女是我', '真的，这件外套您还穿着呢', '算你有眼光', '假的，奶奶您又加滤镜', '那年头哪有滤镜，只有胶卷'),
  ],
  game: {
    room: picture(backdrop('livingRoom', 'evening')),
    naiSk: figure(
      person('oldWoman', {
        idle: 'daiji',
        mood: 'happy',
        slots: { phone: { icon: 'mobile-phone', at: 'handRight', size: 80 } },
        acts: {
          shuohua: { motion: 'talk', mood: 'happy' },
          kaixin: { motion: 'laugh', mood: 'joy' },
          leipi: { motion: 'no', mood: 'bored' },
        },
      }),
      { at: [-200, -490], scale: 0.64 },
    ),
    nvSk: figure(
      person('girl', {
        idle: 'daiji',
        wears: 'playsuit',
        mood: 'neutral',
        acts: {
          shuohua: { motion: 'point', mood: 'happy' },
          kaixin: { motion: 'jump', mood: 'joy' },
          leipi: { motion: 'shake', mood: 'shy' },
        },
      }),
      { at: [205, -490], scale: 0.74 },
    ),
    frame: picture(drawUi('card', 600, 400), { at: [0, 170] }),
    img: group(
      {
        p1: post(
          'seaside',
          large({
            man: small(person('oldMan', { mood: 'smug' }), -130),
            fish: picture('icon:fish', { at: [80, -72], size: 230 }),
            code: picture('barcode', { at: [116, -80], size: 44 }),
          }),
          ring(116, -80),
        ),
        p2: post(
          'room',
          {
            fridge: picture(
              drawProp('fridge', {
                open: 1,
                inside: ['glass-of-milk', 'cheese-wedge', 'egg', 'glasses', 'leafy-green', 'watermelon'],
              }),
              { stands: [0, GROUND], size: 168 },
            ),
          },
          ring(24, -33, 80),
        ),
        p3: post(
          'room',
          {
            clock: picture(shadowless('wallClock'), { at: [0, 60], size: 150 }),
            dust: picture('icon:spider-web', { at: [62, 112], size: 70 }),
          },
          { twelve: says('10点10分，准', 0, -115, 34) },
        ),
        p4: post(
          'meadow',
          {
            line: picture('icon:chequered-flag', { stands: [70, GROUND], size: 130 }),
            turtle: group(
              { gui: picture('icon:turtle', { stands: [0, 0], size: 110 }) },
              { at: [190, GROUND], scale: [-1, 1] },
            ),
            rabbit: picture(drawProp('rabbit', { mood: 'asleep' }), { stands: [-170, GROUND + 20], size: 100 }),
          },
          { zzz: picture('zzz', { at: [-110, 10], size: 80 }) },
        ),
        p5: post(
          'ancientStreet',
          large({
            tint: picture('sheet', { at: [0, 0], size: 600, opacity: 150 }),
            man: small(
              person('scholar', {
                mood: 'neutral',
                slots: { phone: { icon: 'mobile-phone', at: 'handRight', size: 80 } },
              }),
              0,
              0.56,
            ),
          }),
          ring(54, -24),
        ),
        p6: post('village', large(kite), ring(110, 10)),
        p7: post(
          'meadow',
          large({
            ice: picture(poles),
            left: picture('icon:penguin', { stands: [-140, GROUND], size: 130 }),
            right: picture(drawProp('bear', { color: 'white' }), { stands: [130, GROUND], size: 180 }),
            wall: picture('icon:globe-showing-asia-australia', { at: [0, -20], size: 110 }),
          }),
          { south: says('南极', -140, 70, 34), north: says('北极', 140, 70, 34) },
        ),
        p8: post(
          'room',
          {
            sea: group(
              { view: window([360, 300], { beach: group({ sand: picture(backdrop('seaside')) }, { scale: 0.5 }) }) },
              { at: [-40, 10] },
            ),
            clip1: picture('icon:paperclip', { at: [-200, 150], size: 50 }),
            clip2: picture('icon:paperclip', { at: [120, 150], size: 50 }),
            cousin: small(
              person('woman', { wears: 'sundress', mood: 'joy', slots: { glasses: { look: 'sunglasses' } } }),
              -40,
              0.52,
            ),
            lamp: picture('floorLamp', { stands: [215, GROUND], size: 70 }),
          },
          ring(120, 145),
        ),
        p9: post(
          'village',
          {
            house: picture('farmhouse', { stands: [0, GROUND], size: 270 }),
            hen: picture(drawProp('chicken', { mood: 'smug' }), { at: [10, 104], size: 80 }),
            ladder: picture('ladder', { at: [128, -42], size: [74, 216] }),
          },
          ring(128, -40, 130),
        ),
        p10: post(
          'classroom',
          large({
            paper: picture('sheet', { at: [0, -10], size: 230 }),
            one: words('1', { letters: 96, color: '#3f9bf0' }, { at: [-58, 20], angle: -8 }),
            zero: words('00', { letters: 84, color: '#e8344c' }, { at: [28, 14] }),
          }),
          ring(-58, 20),
        ),
        p11: post(
          'room',
          large({
            grandpa: picture(fullLength(person('oldMan', { mood: 'worried' })), {
              at: [-20, 20],
              size: 110,
              angle: 180,
            }),
            bed: picture('bed', { stands: [-20, GROUND + 10], size: 270 }),
            slippers: picture('slippers', { stands: [-20, GROUND - 8], size: 60 }),
          }),
          ring(-20, GROUND + 16, 90),
        ),
        p12: post(
          'park',
          large({
            beauty: small(
              person('beauty', { wears: 'cardigan', color: 'purple', mood: 'happy', hair: 'braid' }),
              0,
              0.58,
            ),
          }),
          { love: picture('hearts', { at: [110, 60], size: 110 }) },
        ),
      },
      { at: [0, 170] },
    ),
  },
});
