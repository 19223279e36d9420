// A dinner for two. She asks nine questions whose answer is money, and money must not be mentioned.

import { person } from '../../../art/index.ts';
import {
  AT_PEACE,
  backdrop,
  conversation,
  DUEL,
  figure,
  group,
  picture,
  STRUCK,
  words,
} from '../../../workshop/kit/index.ts';

/**
 * He has the shared slots and acts of a duel and nothing of his own, so 'animation4', which
 * winAnim plays on nan, has no entry here.
 */
const man = person('man', { slots: STRUCK, acts: DUEL });
/**
 * The spreads come first, so purse, animation3 and pays win over anything of the same name in
 * STRUCK or DUEL. The purse starts hidden and the act pays lists it under shows. winAnim plays
 * that act on nv after win2, so the names have to stay in step.
 */
const woman = person('woman', {
  wears: 'evening',
  color: 'pink',
  slots: { ...STRUCK, purse: { icon: 'purse', at: 'handRight', size: 110, hidden: true } },
  acts: { ...DUEL, animation3: AT_PEACE, pays: { motion: 'no', mood: 'cry', shows: ['purse'] } },
});
/**
 * A second drawing for the kitchen, apart from the man at the table: no STRUCK, no DUEL and one
 * act only. He stands in the group jiesuan, which loseAnim shows after hiding nan, nv, table and
 * qian.
 */
const washesUp = person('man', {
  mood: 'cry',
  slots: { apron: { wear: 'apron' }, plate: { icon: 'fork-and-knife-with-plate', at: 'handRight', size: 120 } },
  acts: { animation: 'wipe' },
});
/**
 * The bubble cook_talk names its speaker by the key cook in jiesuan. That group starts hidden, so
 * loseAnim shows it before the line lose is spoken.
 */
const cook = person('chef', { mood: 'smug', acts: { animation: 'handsOnHips' } });

/**
 * In the first eight steps the first reply is right and never says 钱, while the other two do,
 * sometimes only in the sentence: the label 太贵了 has no 钱, but what he says goes on with 花那么多钱.
 * Keep that order when changing a reply, since the winning run taps c1 eight times. The ninth step
 * turns the rule round: all three replies are 钱, and c1 and c3 both have to be dragged onto c2
 * before it is tapped.
 */
export default conversation({
  id: 26964,
  name: '答对我就当你女友',
  title: '一个钱字都别提',
  loses: { at: 1 },
  levelType: '搞笑',
  teller: 'girl',
  bubbles: {
    girl_talk: { at: [120, 78], tail: 'right', voice: 'girl', who: 'nv' },
    boy_talk: { at: [-120, 78], who: 'nan' },
    cook_talk: { at: [150, 110], tail: 'right', mood: 'angry', who: 'cook' },
  },
  asks: 'girl_talk',
  replies: 'boy_talk',
  lines: {
    start: ['', '答对我就当你女友，谁提钱谁买单'],
    start2: ['boy_talk', '放心，就怕我嘴快，沾边就说漏'],
    win: ['girl_talk', '真的呀，那我先数数钱'],
    win2: ['boy_talk', '你提钱了，这顿你买单'],
    lose: ['cook_talk', '付不起是吧，后厨还有八百个碗'],
  },
  steps: [
    {
      asks: '你天天加班，图什么呀',
      replies: [
        ['图公司空调', '图公司空调大，还能吹一宿'],
        ['图钱', '图钱呀，总不能图老板帅吧'],
        ['挣钱养你', '多挣点钱，以后好养你'],
      ],
    },
    {
      asks: '这个包好看吗，怎么不给我买',
      replies: [
        ['没你好看', '它没你好看，背着拖你后腿'],
        ['没钱', '我也想买，可我没钱呀'],
        ['太贵了', '太贵了，花那么多钱装包纸巾'],
      ],
    },
    {
      asks: '什么东西一到月底就没了',
      replies: [
        ['这个月', '这个月呀，月底一过就没了'],
        ['我的钱', '我的钱，月中就没了'],
        ['工资', '工资呀，钱一到账就没了'],
      ],
    },
    {
      asks: '过年红包里装的是什么',
      replies: [
        ['心意', '长辈的心意，我妈替我保管'],
        ['压岁钱', '压岁钱，还没捂热就上交了'],
        ['红票子', '红票子，连号的新钱'],
      ],
    },
    {
      asks: '银行里什么最多',
      replies: [
        ['排队的人', '排队的人，我前面还有八十个'],
        ['钱', '钱呀，就是没有我的'],
        ['点钞机', '点钞机，一天到晚数钱'],
      ],
    },
    {
      asks: '都说有什么能使鬼推磨',
      replies: [
        ['有空', '有空呀，鬼也得不加班才行'],
        ['有钱', '有钱呀，这我三岁就会背'],
        ['有工资', '有工资，鬼也得拿钱交房租'],
      ],
    },
    {
      asks: '地上有张一百的，你先干嘛',
      replies: [
        ['先踩住', '先踩住，再问是谁掉的'],
        ['捡钱', '捡钱呀，手慢就没了'],
        ['喊谁的钱', '我就喊，谁的钱掉了'],
      ],
    },
    {
      asks: '你手机里什么最少',
      replies: [
        ['电', '电，刚才光顾着拍你了'],
        ['钱', '钱，就剩八毛了'],
        ['余额', '余额，钱都给你买奶茶了'],
      ],
    },
    {
      asks: '最后一题，咱俩的什么放一起',
      replies: ['钱', '钱', '钱'],
      merges: ['钱', '钱'],
      deed: '我的全放一起了，都归你管',
      tips: '拖动所有选项合为一个，随后|点击钱',
    },
  ],
  game: {
    restaurant: picture(backdrop('restaurant', 'evening')),
    nan: figure(man, { at: [-185, -465], scale: 0.98 }),
    nv: figure(woman, { at: [185, -465], scale: 0.98 }),
    table: group({
      top: picture('roundTable', { stands: [0, -500], size: 300 }),
      candle: picture('icon:candle', { stands: [-100, -358], size: 76 }),
      steak: picture('icon:spaghetti', { stands: [-35, -372], size: 84 }),
      flower: picture('icon:rose', { stands: [105, -358], size: 84 }),
    }),
    after_2: group({ before_3: picture('icon:handbag', { stands: [45, -372], size: 96 }) }, { hidden: true }),
    qian: group(
      {
        no: picture('icon:prohibited', { size: 156 }),
        word: words('钱', { letters: 76, color: '#e2850f', rim: '#ffffff', rimWidth: 10 }),
        cross: picture('icon:cross-mark', { at: [52, -48], size: 64 }),
      },
      { at: [0, 346], hidden: true },
    ),
    jiesuan: group(
      {
        kitchen: picture(backdrop('kitchen')),
        sink: picture('sink', { stands: [-190, -480], size: 240 }),
        washer: figure(washesUp, { at: [-60, -480], scale: 0.95 }),
        cook: figure(cook, { at: [230, -480], scale: 0.98 }),
        bowls: group(
          Object.fromEntries(
            Array.from({ length: 9 }, (_, i) => [
              `bowl${i}`,
              picture('bowl', { stands: [(i % 2) * 8, i * 34], size: 110 }),
            ]),
          ),
          { at: [-285, -480] },
        ),
      },
      { hidden: true },
    ),
  },
});
