// A rider has noodles for the top floor, and on each storey somebody keeps him longer. The customer has watched it all from above, and says he isn't hungry any more.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, DUEL, figure, group, picture, STRUCK, touched } from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, PAIR, rightTalk, VISITING, VISITOR } from './replyDuel.scene.ts';

export default conversation({
  id: 29903,
  name: '下一个更难缠',
  title: '面坨了之前送到顶楼',
  loses: { at: 1 },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    qi_talk: { ...leftTalk('man'), who: 'qi' },
    ren_talk: { ...rightTalk('man'), who: 'visitors' },
  },
  asks: 'ren_talk',
  replies: 'qi_talk',
  lines: {
    '10001': ['qi_talk', '还剩五分钟，楼下拦我的就有三个'],
    '10002': ['ren_talk', '超时了，面归我，我替你吃'],
    '10003': ['ren_talk', '你怎么从窗户给我，面都没坨'],
    '10003_2': ['qi_talk', '楼下那三位，也都要了一份'],
  },
  steps: [
    {
      asks: '站住，外卖不许进',
      replies: [
        ['您闻闻', '叔您闻，这面再等两分钟，就归垃圾桶了', '可惜了，快去，跑两步'],
        ['让我进去', '让我进去吧', '规定，我也没办法'],
        ['放你这', '那放您这儿吧', '行，我帮他吃一半'],
      ],
    },
    {
      asks: '电梯坏了，我修两小时了',
      replies: [
        ['按错了吧', '哥，您按的是灯，门在旁边', '哎，开了，我说怎么越修越亮'],
        ['加油', '加油修', '修好叫你，明天吧'],
        ['我帮你修', '我来帮你修', '好，螺丝刀拿着，再两小时'],
      ],
    },
    {
      asks: '小伙子，帮我搬个沙发',
      replies: [
        ['您先坐着', '大娘，您先坐着，我八分钟后回来搬', '懂礼貌，那我坐上面等你'],
        ['好的', '好的，搬哪去', '搬上楼，再搬下来看看'],
        ['没空', '我没空', '现在的年轻人，哎，别走'],
      ],
    },
    {
      asks: '门把手掉了，我出不去',
      replies: [
        ['你踹门', '你踹一脚', '踹了，脚肿了'],
        ['我踹门', '那我踹', '门是我妈买的'],
        ['从门缝塞', '面从门缝塞进去', '那就成拉面了'],
      ],
      deed: ['ren_talk', '对呀，窗户能开'],
      tips: '右滑窗户',
    },
  ],
  game: {
    hall: picture(backdrop('hallway', 'evening')),
    qi: figure(
      person('man', {
        wears: 'hoodie',
        color: 'yellow',
        slots: { ...STRUCK, kui: { look: 'builderHat' }, mian: { icon: 'steaming-bowl', at: 'handRight', size: 110 } },
        acts: DUEL,
      }),
      ON_LEFT,
    ),
    visitors: group({
      r1: figure(person('policeman', { mood: 'neutral', acts: VISITOR }), VISITING),
      r2: figure(
        person('man', {
          wears: 'overalls',
          hair: 'tuft',
          slots: { ban: { icon: 'wrench', at: 'handRight', size: 120 } },
          acts: VISITOR,
        }),
        VISITING,
      ),
      r3: figure(person('oldWoman', { color: 'wine', acts: VISITOR }), VISITING),
      r4: figure(person('man', { wears: 'pyjamas', hair: 'messy', mood: 'hungry', acts: VISITOR }), VISITING),
    }),
    imgNode: group({
      chuang_box: touched('windowFrame', { at: [190, -190], size: [350, 560], opacity: 170, hidden: true }),
    }),
  },
});
