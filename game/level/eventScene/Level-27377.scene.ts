// A consort has no money left and eight people at her door. Whoever gets a fine sentence goes away happy; the last one is the emperor.

import { person } from '../../../art/index.ts';
import { type Actor, backdrop, CHAT, conversation, figure, group, picture } from '../../../workshop/kit/index.ts';

const COMES = { at: [190, -465], scale: 1 } as const;
/** Whoever comes with question `n` goes with the next one. */
const caller = (n: number, who: Actor, place = {}) =>
  group({ [`before_${n + 1}`]: figure(who, { ...COMES, ...place }) }, { hidden: n > 1 });

const broke = '您上月的工钱，还欠我呢';
const rude = '娘娘好凶，我告诉皇上去';

export default conversation({
  id: 27377,
  name: '娘娘金句大赏',
  title: '不花一文打发大家',
  loses: {},
  levelType: '搞笑',
  view: { at: [0, -72], width: 740 },
  bubbles: {
    consort_talk: { at: [-185, 95], voice: 'woman', who: 'consort' },
    lady_talk: { at: [185, 95], tail: 'right', voice: 'woman', who: 'nobody' },
    kid_talk: { at: [185, 15], tail: 'right', voice: 'boy', who: 'nobody' },
    guest_talk: { at: [185, 95], tail: 'right', voice: 'man', who: 'nobody' },
  },
  asks: 'guest_talk',
  replies: 'consort_talk',
  lines: {
    '10001': ['consort_talk', '钱匣子空了，只剩一张嘴'],
    '10003': ['guest_talk', '说得好，重重有赏'],
    prize: ['guest_talk', '赏你一句，辛苦了'],
  },
  steps: [
    {
      asks: ['lady_talk', '娘娘，我的月钱能涨点吗'],
      replies: [
        ['你笑得真甜', '月钱没涨，可你的笑涨了呀', '真的呀，那我多笑笑'],
        ['给你十两', '来，给你十两', broke],
        ['不涨，退下', '不涨，退下', rude],
      ],
    },
    {
      asks: '娘娘，买米的钱没了',
      replies: [
        ['饿着有仙气', '少吃一顿，多一分仙气', '难怪我走路发飘'],
        ['先拿去买米', '拿着，先去买米', broke],
        ['关我啥事', '那关本宫啥事', rude],
      ],
    },
    {
      asks: '娘娘，屋顶漏了，修要二十两',
      replies: [
        ['躺着看星星', '别人看星星得出门，咱躺着看', '我这就把被子搬来'],
        ['马上就修', '修，马上就修', broke],
        ['你去堵着', '你上去堵着', rude],
      ],
    },
    {
      asks: '娘娘，这身料子还没付定金',
      replies: [
        ['我穿你出名', '本宫穿一天，你红一年', '那我倒找您十两'],
        ['现在就付', '付，现在就付', broke],
        ['不穿了', '脱下来还你', rude],
      ],
    },
    {
      asks: '娘娘，上个月的账该还了',
      replies: [
        ['就你惦记我', '满宫上下，就你还惦记本宫', '娘娘别哭，下月再说'],
        ['一起还清', '还，一起还清', broke],
        ['谁欠你了', '谁欠你了', rude],
      ],
    },
    {
      asks: ['kid_talk', '娘娘，我的压岁钱呢'],
      replies: [
        ['压着长不大', '岁数一压，你就长不高了', '那我不要了，我要长高'],
        ['给个大的', '给你个大红包', '里面是石头，我摸出来了'],
        ['找你爹去', '找你爹要去', rude],
      ],
    },
    {
      asks: ['lady_talk', '妹妹，三缺一，带钱来打牌'],
      replies: [
        ['怕赢光姐姐', '我怕姐姐输得睡不着', '那改天，改天一定'],
        ['打就打', '打就打，谁怕谁', '先把上回输的给了'],
        ['没空', '没空', rude],
      ],
    },
    {
      asks: '爱妃，国库空了，借朕一点',
      replies: [
        ['天下都归您', '天下都归您，您跟谁借呀', '对呀，朕跟自己借'],
        ['全借给您', '都拿去吧', '朕看过了，匣子是空的'],
        ['臣妾也穷', '臣妾比您还穷', '爱妃，连句好听的都没有'],
      ],
    },
  ],
  game: {
    palace: picture(backdrop('palace')),
    consort: figure(
      person('consort', { idle: 'daiji', acts: { ...CHAT, at_prize: { motion: 'faint', mood: 'dizzy' } } }),
      { at: [-185, -465], scale: 1 },
    ),
    chest: picture('chest', { stands: [-20, -470], size: 130 }),
    after_1: caller(1, person('servant')),
    after_2: caller(2, person('chef')),
    after_3: caller(3, person('eunuch')),
    after_4: caller(
      4,
      person('scholar', { color: 'purple', slots: { t: { icon: 'thread', at: 'handLeft', size: 90 } } }),
    ),
    after_5: caller(5, person('official', { slots: { a: { icon: 'abacus', at: 'handLeft', size: 100 } } })),
    after_6: caller(6, person('boy', { hair: 'topknot', wears: 'robe' }), { scale: 1.2 }),
    after_7: caller(
      7,
      person('consort', {
        color: 'purple',
        mood: 'smug',
        slots: { m: { icon: 'mahjong-red-dragon', at: 'handLeft', size: 80 } },
      }),
    ),
    after_8: caller(8, person('emperor', { mood: 'shy' })),
  },
});
