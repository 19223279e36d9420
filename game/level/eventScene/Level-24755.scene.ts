// A husband counts his wife's parcels and wants answers of two
// characters. What they begin with has hung over the sofa since the wedding, and two of three begin with it.

import { person } from '../../../art/index.ts';
import {
  backdrop,
  CHAT,
  conversation,
  figure,
  group,
  hearts,
  picture,
  shadowless,
  words,
} from '../../../workshop/kit/index.ts';

const hidden = true;
const VOW = [...'老公我永远爱你'];
const letter = (i: number, lit: boolean) =>
  words(
    VOW[i]!,
    { letters: 54, color: lit ? '#ff4d6a' : '#b08a6a', ...(lit && { rim: '#ffe9a8', rimWidth: 10 }) },
    { at: [(i - 3) * 66, 0] },
  );
/** Each character lights up with its answer. */
const vow = Object.fromEntries(
  VOW.flatMap((_, i) => [
    [`letter${i}`, letter(i, false)],
    [`after_${i + 1}01`, group({ lit: letter(i, true) }, { hidden })],
  ]),
);

const husband = person('father', {
  idle: 'daiji',
  mood: 'bored',
  slots: { list: { icon: 'clipboard', at: 'handLeft', size: 100 } },
  acts: {
    ...CHAT,
    at_win: { motion: 'point', mood: 'shy' },
    at_win2: { motion: 'scared', mood: 'shocked' },
    at_win3: { motion: 'idle', mood: 'shy' },
  },
});
const wife = person('woman', {
  idle: 'daiji',
  mood: 'worried',
  acts: {
    ...CHAT,
    at_win: { motion: 'happy', mood: 'love' },
    at_win2: { motion: 'handsOnHips', mood: 'smug' },
    at_lose: { motion: 'cry', mood: 'cry' },
  },
});
const short = '再想想，开头墙上都写着呢';

export default conversation({
  id: 24755,
  name: '两个字回答我',
  title: '用两个字回答丈夫',
  loses: { at: 3, back: 'step' },
  levelType: '动脑',
  view: { at: [0, -60], width: 740 },
  bubbles: {
    man_talk: { at: [-190, 10], mood: 'angry', who: 'man' },
    wife_talk: { at: [150, 0], tail: 'right', who: 'wife' },
  },
  asks: 'man_talk',
  replies: 'wife_talk',
  lines: {
    start: ['man_talk', '别说长的，两个字回答我'],
    hint: ['wife_talk', '结婚那句话在墙上，我挨个字答你'],
    rule: ['man_talk', '那也不许照着墙念'],
    lose: ['man_talk', '答得乱七八糟，全退了'],
    win: ['man_talk', '老公我永远爱你，行吧，退一半'],
    win2: ['wife_talk', '那鱼竿谁买的，两个字回答我'],
    win3: ['man_talk', '爱你'],
  },
  steps: [
    {
      asks: '一箱秋裤，谁寄来的',
      replies: [
        ['老妈', '老妈', '怕我冻着，那是亲妈'],
        ['老板', '老板', '老板给我寄秋裤？他只给我寄活'],
        ['老王', '老王', '老王为啥管我冷不冷'],
      ],
    },
    {
      asks: '钱哪来的，别说管亲戚借的',
      replies: [
        ['公司', '公司', '发奖金了，咋不早说'],
        ['公公', '公公', '我爸？他还管我借呢'],
        ['卡里', '卡里', '我的卡吗，再答一遍'],
      ],
    },
    {
      asks: '昨天就你在家，谁签的字',
      replies: [
        ['我呀', '我呀', '签我的名，写得还挺像'],
        ['我妈', '我妈', '你妈昨天还在海南呢'],
        ['保安', '保安', short],
      ],
    },
    {
      asks: '这包能用多久',
      replies: [
        ['永久', '永久', '上个包你也这么说'],
        ['永远', '永远', '照着墙念的，不算'],
        ['一季', '一季', '一季，那租一个得了'],
      ],
    },
    {
      asks: '旧包送给谁了',
      replies: [
        ['远亲', '远亲', '难怪过年他们那么热情'],
        ['远方', '远方', '远方是谁，我认识吗'],
        ['表妹', '表妹', short],
      ],
    },
    {
      asks: '买这么多图啥',
      replies: [
        ['爱美', '爱美', '这个理由，我没法反驳'],
        ['便宜', '便宜', '八百块的袜子，便宜'],
        ['爱你', '爱你', '又照着墙念，心领了，包得退'],
      ],
    },
    {
      asks: '那咱家谁最好看',
      replies: [
        ['你呀', '你呀', '咳，算你会说话'],
        ['我呀', '我呀', '墙上就一个我，签字用过了'],
        ['你爸', '你爸', '我爸？他昨天也这么说'],
      ],
    },
  ],
  game: {
    room: picture(backdrop('room', 'evening')),
    cloth: picture('sheet', { at: [0, 262], size: [510, 110] }),
    vow: group(vow, { at: [0, 262] }),
    rod: picture(shadowless('fishingRod'), { at: [-310, -150], size: 250, angle: 45 }),
    before_lose: group(
      Object.fromEntries(
        [
          [250, -330, 210],
          [120, -330, 150],
          [300, -190, 170],
          [190, -200, 140],
          [260, -70, 150],
          [250, 30, 110],
        ].map(([x, y, size], i) => [`box${i}`, picture('carton', { stands: [x!, y!], size: size! })]),
      ),
    ),
    man: figure(husband, { at: [-190, -490], scale: 0.88 }),
    wife: figure(wife, { at: [130, -490], scale: [-0.88, 0.88] }),
    hearts: hearts(3),
  },
});
