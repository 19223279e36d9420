// His mother has introduced them, and he writes one syllable at a time.
// She gets him to her door, in a dress. He says what he always says.

import { outfit, person } from '../../../art/index.ts';
import { backdrop, carried, conversation, figure, group, hearts, picture } from '../../../workshop/kit/index.ts';
import { chat, DING, writes } from './chat.scene.ts';
import { leftTalk, rightTalk } from './replyDuel.scene.ts';

const he = (text: string) => ['his_chat', text] as const;
const READ = ['read_chat', '已读'] as const;

export default conversation({
  id: 29503,
  name: '已读不回怎么办',
  title: '发一句他忍不住回的',
  loses: { at: 'end' },
  mistake: (tip, step) => `您已游戏错误，前面应该${step < 8 ? '选' : ''}【${tip.replace(/^选/, '')}】`,
  levelType: '搞笑',
  view: {
    at: [0, -95],
    width: 700,
    of: {
      bedroom0: picture(backdrop('bedroom', 'evening')),
      yi0: picture(outfit('evening', { color: 'red' }), { at: [-170, -110], size: 190 }),
      nv0: figure(
        person('woman', {
          wears: 'pyjamas',
          color: 'pink',
          mood: 'angry',
          slots: { phone: { icon: 'mobile-phone', at: 'handLeft', size: 110 } },
        }),
        { at: [130, -465], scale: 1.04 },
      ),
    },
  },
  sounds: DING,
  bubbles: {
    girl_talk: { ...rightTalk('woman', 205), at: [195, 205], who: 'nv' },
    he_talk: { ...leftTalk('man', 150), who: 'nan' },
    my_chat: writes('woman'),
    his_chat: writes('man'),
    read_chat: writes('woman'),
  },
  asks: 'girl_talk',
  replies: 'my_chat',
  lines: {
    '10001': ['girl_talk', '他妈说，他嗯一声就是喜欢，谁信'],
    ti1: ['girl_talk', '这可咋回'],
    ti2: ['girl_talk', '别让他跑了'],
    ti3: ['girl_talk', '来一句他没见过的'],
    '10002': ['girl_talk', '这聊天框，比冰箱还冷'],
    '10003': ['girl_talk', '三秒换好，好看吧'],
    '10003_2': ['he_talk', '嗯'],
  },
  steps: [
    {
      asks: he('嗯'),
      replies: [
        ['多嗯两声', '你再嗯一声，我当你唱歌了', he('嗯嗯嗯嗯')],
        ['在干嘛', '在干嘛呢', READ],
        ['哦', '哦', READ],
      ],
    },
    {
      asks: he('在忙'),
      replies: [
        ['忙着回我', '忙什么，忙着回我呀', he('被你发现了')],
        ['那你忙', '那你忙', READ],
        ['好吧', '好吧', READ],
      ],
    },
    {
      asks: he('呵呵'),
      replies: [
        ['漏气了', '你这笑，像气球漏气', he('噗')],
        ['呵呵', '呵呵', READ],
        ['笑什么', '笑什么', READ],
      ],
    },
    {
      asks: he('我去洗澡了'),
      replies: [
        ['带上手机', '带上手机，我给你放首歌', he('点一首，水龙头')],
        ['去吧', '去吧', READ],
        ['洗多久', '要洗多久', READ],
      ],
    },
    {
      asks: he('吃什么，我随便'),
      replies: [
        ['随便开业了', '楼下开了家店，就叫随便', he('真有这店呀')],
        ['那算了', '那算了', READ],
        ['你定', '你定吧', READ],
      ],
    },
    {
      asks: he('谁介绍我们认识的来着'),
      replies: [
        ['你妈妈', '你妈妈，她说你嗯就是喜欢', he('我妈怎么全说了')],
        ['忘了', '我也忘了', READ],
        ['媒婆', '一个媒婆', READ],
      ],
    },
    {
      asks: he('其实我不会聊天'),
      replies: [
        ['会嗯就行', '会嗯就行，我听得懂', he('嗯嗯')],
        ['看出来了', '看出来了', READ],
        ['没事', '没事', READ],
      ],
    },
    {
      asks: he('我在你楼下，穿了西装，你呢'),
      replies: [
        ['马上下来', '马上下来', he('你睡衣上有粥')],
        ['洗个头', '等我洗个头', he('上次你洗到第二天')],
        ['改天吧', '改天吧', READ],
      ],
      deed: ['my_chat', '来了'],
      tips: '拖动裙子给女孩',
    },
  ],
  game: {
    bedroom: picture(backdrop('bedroom', 'evening')),
    hanger: picture('coatHanger', { at: [-82, 352], size: 76 }),
    chat: chat({
      title: '相亲对象',
      at: [-135, -145],
      size: [470, 690],
      messages: { my_chat: 'hers', his_chat: 'his', read_chat: 'herRead' },
    }),
    nv: figure(
      person('woman', {
        wears: 'pyjamas',
        color: 'pink',
        slots: {
          phone: { icon: 'mobile-phone', at: 'handLeft', size: 80 },
          zhou: { icon: 'draw:stain', color: 'yellow', at: 'chest', size: 68, dx: 14, turn: 50 },
          dress: { wear: 'evening', color: 'red', hidden: true },
        },
        acts: {
          animation1: 'talk',
          animation2: { motion: 'stomp', mood: 'angry', seconds: 1, loop: false },
          animation4: { motion: 'happy', mood: 'joy', seconds: 1, loop: false },
          at_10002: { motion: 'stomp', mood: 'angry' },
          wins: { motion: 'handsOnHips', mood: 'smug' },
        },
      }),
      { at: [235, -465], scale: 1.04 },
    ),
    hearts: hearts(1),
    win: group(
      {
        street: picture(backdrop('street', 'night')),
        nan: figure(
          person('man', { wears: 'suit', mood: 'shy', acts: { animation1: { motion: 'still', mood: 'love' } } }),
          {
            at: [-185, -465],
            scale: 1.12,
          },
        ),
        nv_zhan: figure(
          person('woman', {
            wears: 'evening',
            color: 'red',
            acts: { animation: { motion: 'handsOnHips', mood: 'smug' } },
          }),
          { at: [185, -465], scale: 1.12 },
        ),
      },
      { hidden: true },
    ),
    imgNode: group({ yi: carried(outfit('evening', { color: 'red' }), { at: [-82, 286], size: 112, hidden: true }) }),
  },
});
