// A flatmate has her first date in ten minutes, and everything must be chosen for her. He has been dressed by his
// flatmate, and they go for dumplings in slippers. She wears whatever she is told, and he sees it in the end.
// The boat decides what she can wear.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, figure, fitted, picture } from '../../../workshop/kit/index.ts';
import { TALKS } from './replyDuel.scene.ts';

/**
 * Lets an entry say just "hidden" for what must not be seen at the start. In the looks below, each
 * after_ and new_ entry carries it and no before_ entry does, because the before_ ones are what
 * she has on when the game opens. The two men at the end carry it too, since only one of them may
 * turn up. Without it on after_102, say, the sleeveless shirt would be on her before anything was
 * chosen.
 */
const hidden = true;
/** It lies there from the beginning, and can be taken in the end. */
const LIPSTICK = { at: [-226, -262], size: 80 } as const;
/**
 * What the three replies to the last question put in her right hand. It is spread after the icon
 * and size, and brings both the place and the hidden start. A reply that gives her two things
 * needs a second key, as an object cannot hold after_502 twice: the rubbish bag is after_502 in
 * the right hand, the bucket new_502 in the left. The pan and spatula of 503 are split the same
 * way. "as const" keeps handRight a literal, where a plain string would lose the name of the
 * place.
 */
const HELD = { at: 'handRight', hidden } as const;
/** "before_done_1" goes with any answer to the first question, "after_102" comes with its second one. */
const looks = {
  before_done_2: { wear: 'jeans', color: 'purple' },
  after_202: { wear: 'shorts', color: 'red', hidden },
  after_201: { wear: 'jeans', hidden },
  before_done_1: { wear: 'tshirt', color: 'purple' },
  after_101: { wear: 'blouse', hidden },
  after_102: { wear: 'tshirt', color: 'white', sleeve: 'none', hidden },
  after_103: { wear: 'tshirt', color: 'white', sleeve: 'long', buttons: 'navy', collar: 'red', hidden },
  new_103: { wear: 'apron', color: 'cream', hidden },
  after_203: { wear: 'princess', hidden },
  before_done_3: { shoes: 'slippers', color: 'pink' },
  after_301: { shoes: 'sneakers', color: 'white', hidden },
  after_302: { shoes: 'heels', color: 'red', hidden },
  new_303: { shoes: 'slippers', color: 'pink', hidden },
  after_303: { icon: 'draw:ladder', at: 'handLeft', size: 420, dx: -80, dy: -30, hidden },
  before_401: { hair: 'tangled', color: 'chestnut' },
  after_401: { hair: 'ponytail', color: 'chestnut', hidden },
  after_402: { look: 'redVeil', hidden },
  after_403: { icon: 'draw:coatHanger', at: 'head', size: 190, hidden },
  after_501: { icon: 'handbag', size: 100, ...HELD },
  after_502: { icon: 'draw:rubbishBag', size: 140, ...HELD },
  new_502: { icon: 'bucket', size: 120, at: 'handLeft', hidden },
  after_503: { icon: 'draw:pan', size: 170, ...HELD },
  new_503: { icon: 'draw:spatula', size: 150, at: 'handLeft', hidden },
  after_504: { look: 'makeup', hidden },
} as const;

/**
 * She starts with no clothes, hair or shoes of her own, so the looks must supply each of them from
 * the first moment. "back" returns to the first mistake: the losing play answers 1 and 2 rightly,
 * errs at 3, 4 and 5, and after the revive needs just three right answers. Reply 504 has no
 * button; it is the lipstick put on her. Until step 4 is done the room shows a picture of it at
 * the same place. The cues kick and hit are raised by the level class after the losing lines, so
 * their names must agree there, in the acts and in the sounds.
 */
export default conversation({
  id: 29484,
  name: '室友要去约会',
  title: '帮室友打扮去约会',
  ownCues: ['kick', 'hit'],
  sounds: { once_hit: { sound: 'hit' } },
  loses: { at: 'end', back: 'first', strictly: { at: 1, back: 'first' } },
  levelType: '变美',
  view: {
    at: [0, -70],
    width: 750,
    of: {
      room0: picture(backdrop('bedroom')),
      nv0: figure(
        person('woman', {
          wears: 'pyjamas',
          hair: 'tangled',
          mood: 'worried',
          slots: { yi: { icon: 'draw:coatHanger', at: 'head', size: 190 } },
        }),
        { at: [-110, -400] },
      ),
      ti0: picture('ladder', { stands: [170, -400], size: 200 }),
    },
  },
  messageAt: [0, -462],
  bubbles: {
    nv_talk: { at: [-60, 170] },
    nan_talk: { at: [215, 150], tail: 'right', who: ['after_lose', 'after_win'] },
  },
  asks: '',
  replies: 'nv_talk',
  lines: {
    start: ['nv_talk', '十分钟后去划船，他说他在化妆'],
    lose: ['nan_talk', '你好，请问你看见我女朋友了吗'],
    lose2: ['nv_talk', '是我呀'],
    win: ['nv_talk', '我好了，你是，你是他吗'],
    win2: ['nan_talk', '是我，我室友也给我打扮了两小时'],
    win3: ['nv_talk', '要不换回拖鞋，吃饺子去'],
  },
  steps: [
    {
      asks: '上衣：他晕船，什么味都闻不得',
      replies: [
        ['白衬衫', '白衬衫，清清爽爽'],
        ['爷爷的背心', '爷爷的背心，还带着膏药味'],
        ['厨师服', '厨师服，他以为我来炒菜'],
      ],
    },
    {
      asks: '裤子：芦苇里蚊子多，船又窄',
      replies: [
        ['牛仔裤', '牛仔裤，一步跨上船'],
        ['大裤衩', '大裤衩，一半是风'],
        ['拖地长裙', '裙子上船了，我还在岸上'],
      ],
    },
    {
      asks: '鞋子：他借的是条充气船',
      replies: [
        ['运动鞋', '运动鞋，踩得稳，还能帮他划'],
        ['高跟鞋', '高跟鞋，噗，船瘪了'],
        ['梯子', '扛着梯子，梯子比船还长'],
      ],
    },
    {
      asks: '头发：湖上风大，他认人全靠脸',
      replies: [
        ['扎马尾', '扎好了，八级风也不怕'],
        ['红盖头', '风是不怕了，他该问我是谁了'],
        ['衣架', '衣架撑着，干得快'],
      ],
    },
    {
      asks: '最后：船小，多两斤就得沉',
      replies: [
        ['小挎包', '小挎包，就装俩饺子'],
        ['垃圾袋', '垃圾袋配水桶，出门顺手扔，忘了扔'],
        ['铁锅', '铁锅带铲子，饿了当场炒'],
      ],
      takes: 'huazhuang',
      onto: 'nv',
      tips: '选“小挎包”，或者拖动化妆品给女孩',
    },
  ],
  things: { huazhuang: { what: 'icon:lipstick', ...LIPSTICK, behind: 4 } },
  room: {
    room: picture(backdrop('bedroom')),
    zhuo: picture('dressingTable', { stands: [-285, -390], size: 180 }),
    before_done_4: picture('icon:lipstick', { ...LIPSTICK, size: fitted('icon:lipstick', LIPSTICK.size) }),
  },
  game: {
    nv: figure(
      person('woman', {
        wears: 'nothing',
        hair: 'none',
        shoes: 'none',
        mood: 'happy',
        slots: looks,
        acts: {
          ...TALKS,
          while_right: { motion: 'happy', mood: 'joy' },
          while_wrong: { motion: 'think', mood: 'worried' },
          at_lose: { motion: 'wave', mood: 'shy' },
          at_kick: { motion: 'flung', mood: 'shocked' },
          at_win: { motion: 'talk', mood: 'shocked' },
          at_win3: { motion: 'laugh', mood: 'joy' },
        },
      }),
      { at: [-60, -385], scale: 1.02 },
    ),
    after_lose: figure(
      person('man', {
        wears: 'casual',
        mood: 'shy',
        slots: { hua: { icon: 'bouquet', at: 'handLeft', size: 110 } },
        acts: { ...TALKS, once_kick: { motion: 'kick', mood: 'scared', loop: false } },
      }),
      { at: [215, -385], scale: [-0.98, 0.98], hidden },
    ),
    after_win: figure(
      person('man', {
        wears: 'emperor',
        mood: 'shy',
        slots: {
          hua: { icon: 'bouquet', at: 'handLeft', size: 110 },
          mao: { look: 'topHat' },
          jing: { look: 'sunglasses' },
        },
        acts: TALKS,
      }),
      { at: [215, -385], scale: [-0.98, 0.98], hidden },
    ),
  },
});
