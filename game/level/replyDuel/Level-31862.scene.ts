// The queue at the post office has not moved for an hour, and everybody has a reason to be angry with her. She has opened a second counter all the time.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, DUEL, figure, group, picture, STRUCK } from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, PAIR, rightTalk, VISITING } from './replyDuel.scene.ts';

const acts = {
  animation1: { motion: 'argue', mood: 'angry' },
  animation2: { motion: 'nod', mood: 'happy' },
  animation4: { motion: 'stomp', mood: 'angry' },
} as const;

export default conversation({
  id: 31862,
  name: '排队的都难缠',
  title: '哄好排队寄东西的人',
  loses: { at: 1, back: 'step' },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    nv_talk: { ...leftTalk('woman'), who: 'nv' },
    dui_talk: { ...rightTalk('man'), who: 'visitors' },
  },
  asks: 'dui_talk',
  replies: 'nv_talk',
  lines: {
    '10001': ['nv_talk', '邮局就我一个人，来的个个带着火'],
    '10002': ['dui_talk', '找你们领导，什么，你就是领导'],
    '10003': ['dui_talk', '姑娘，后面那个窗口，怎么没人去'],
    '10003_2': ['nv_talk', '那个窗口，我九点就打开了'],
  },
  steps: [
    {
      asks: '我要寄一缸金鱼，现在就寄',
      replies: [
        ['鱼怕坐车', '大爷，鱼晕车，您还是带着它走亲戚', '晕车呀，难怪它上回不说话'],
        ['不能寄', '活的不能寄', '那我等它睡着了再寄'],
        ['贴邮票', '您先贴上邮票', '贴哪，贴它脸上'],
      ],
    },
    {
      asks: '我的包裹呢，等了三天了',
      replies: [
        ['就在您手上', '您手上抱着的这个，就是今早领的', '哎，还真是，我说这么沉'],
        ['我查查', '我给您查查，要三天', '那我前三天白等了'],
        ['丢了', '可能丢了', '我跟你们拼了'],
      ],
    },
    {
      asks: '我给奶奶写信，不会写地址',
      replies: [
        ['奶奶住哪', '你说奶奶家门口有什么，阿姨帮你找', '有棵树，还有只会骂人的鸡'],
        ['回去问妈妈', '回去问妈妈吧', '哇，我走了三站路'],
        ['随便写', '随便写一个', '那随便一个奶奶收'],
      ],
    },
    {
      asks: '凭什么他比我先，我先来的',
      replies: [
        ['您请上座', '您先来的，这把椅子和热茶归您', '还有茶，那让他先，我慢慢喝'],
        ['别吵了', '别吵了，都排好', '谁吵了，谁吵了'],
        ['猜拳吧', '要不你俩猜拳', '三局两胜，五局三胜'],
      ],
    },
  ],
  game: {
    post: picture(backdrop('shop', 'evening')),
    nv: figure(
      person('woman', {
        wears: 'suit',
        color: 'green',
        hair: 'bun',
        slots: { ...STRUCK, zhang: { icon: 'envelope', at: 'handRight', size: 90 } },
        acts: DUEL,
      }),
      ON_LEFT,
    ),
    visitors: group({
      r1: figure(
        person('oldMan', { mood: 'angry', slots: { yu: { icon: 'draw:fishTank', at: 'handRight', size: 140 } }, acts }),
        VISITING,
      ),
      r2: figure(
        person('woman', {
          wears: 'casual',
          mood: 'angry',
          hair: 'curly',
          slots: { bao: { icon: 'draw:carton', at: 'handRight', size: 130 } },
          acts,
        }),
        VISITING,
      ),
      r3: figure(
        person('girl', { mood: 'sad', slots: { xin: { icon: 'love-letter', at: 'handRight', size: 90 } }, acts }),
        { ...VISITING, scale: [-1.2, 1.2] },
      ),
      r4: figure(person('man', { wears: 'overalls', mood: 'angry', hair: 'tuft', acts }), VISITING),
    }),
  },
});
