// An aunt praises young men at the dinner table, and a girl finds out for whom each would be right. In the end the aunt takes the last one herself.

import { person } from '../../../art/index.ts';
import { backdrop, carried, conversation, DUEL, figure, group, picture, STRUCK } from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, ON_RIGHT, PAIR, quarrelBars, rightTalk } from './replyDuel.scene.ts';

export default conversation({
  id: 25754,
  name: '别给我介绍对象',
  title: '把相亲对象都推掉',
  loses: { at: 'score' },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    nv_talk: { ...leftTalk('woman'), who: 'nv' },
    yi_talk: { ...rightTalk('oldWoman'), who: 'yi' },
  },
  asks: 'yi_talk',
  replies: 'nv_talk',
  lines: {
    '10001': ['yi_talk', '来，大姨手里有几个好小伙'],
    '10002': ['yi_talk', '就这么定了，明天见八个'],
    '10003': ['yi_talk', '这个会跳广场舞，我自己去见见'],
    '10003_2': ['nv_talk', '大姨，我帮您挑裙子'],
  },
  steps: [
    {
      asks: '第一个，一顿能吃八碗饭',
      replies: [
        ['给表哥饭店', '表哥的饭店正缺人，试菜的', '对呀，你表哥愁死了'],
        ['真能吃', '哇，胃口真好', '你喜欢是吧，记下了'],
        ['他多高', '他多高呀', '哟，都问身高了，有戏'],
      ],
    },
    {
      asks: '第二个，天天早上五点起',
      replies: [
        ['给爷爷作伴', '爷爷四点半就起了，正缺个伴', '还真是，老头天天喊孤单'],
        ['那挺健康', '早睡早起，挺健康的', '你俩一个起，一个睡，互补'],
        ['我也起得早', '我也起得早，楼上天天装修', '看看，多有共同语言'],
      ],
    },
    {
      asks: '第三个，不爱说话，就爱修东西',
      replies: [
        ['咱家水管漏', '快请他来，咱家水管漏三天了', '等着，我让他带上扳手'],
        ['话少好', '话少好呀，我话多', '这不就配上了吗'],
        ['那多闷', '那多闷呀', '处处就不闷了，明天六点'],
      ],
    },
    {
      asks: '第四个，家里养了三百只鸡',
      replies: [
        ['我对毛过敏', '我一打喷嚏，三百只都飞了', '那可不行，一只八十呢'],
        ['鸡蛋管够', '那鸡蛋管够了', '听见没，她都想到早饭了'],
        ['公的母的', '公的母的呀', '你去看看不就知道了'],
      ],
    },
    {
      asks: '最后一个，你闭上眼，伸个手',
      replies: [
        ['我手疼', '大姨，我手疼', '牵一下就不疼了'],
        ['我去洗手', '我先去洗个手', '洗什么，人家不嫌弃'],
        ['我不伸', '我不伸，打死也不伸', '那他伸，都一样'],
      ],
      deed: ['yi_talk', '咦，你怎么把我的手递过去了'],
      tips: '拖动大姨的手到照片上的小伙',
    },
  ],
  game: {
    room: picture(backdrop('livingRoom', 'festive')),
    nv: figure(
      person('woman', { wears: 'hoodie', color: 'sky', hair: 'ponytail', slots: STRUCK, acts: DUEL }),
      ON_LEFT,
    ),
    yi: figure(person('oldWoman', { wears: 'cardigan', color: 'wine', slots: STRUCK, acts: DUEL }), ON_RIGHT),
    photo: picture('photo', { at: [0, -210], size: 130 }),
    imgNode: group({
      xiaohuo: carried('icon:man-dancing', { at: [0, -205], size: 90 }),
      shou_box: carried('icon:backhand-index-pointing-left', { at: [110, -300], size: 90, hidden: true }),
    }),
    bars: quarrelBars('我', '大姨'),
  },
});
