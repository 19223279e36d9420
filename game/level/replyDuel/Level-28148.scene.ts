// A man can't hold it any longer, and five stand before him. Each has something that matters more to him than his turn. Then there is no paper.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, DUEL, figure, group, picture, STRUCK } from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, PAIR, rightTalk } from './replyDuel.scene.ts';

const acts = {
  animation1: { motion: 'talk', mood: 'bored' },
  animation2: { motion: 'run', mood: 'shocked' },
  animation4: { motion: 'crossArms', mood: 'smug' },
} as const;
const there = { at: [185, -465], scale: [-1, 1], hidden: true } as const;

export default conversation({
  id: 28148,
  name: '憋不住了让让我',
  title: '说服排队的人让你先上',
  loses: { at: 1 },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    nan_talk: { ...leftTalk('man', 120), who: 'nan' },
    dui_talk: { ...rightTalk('man', 120), who: 'visitors' },
  },
  asks: 'dui_talk',
  replies: 'nan_talk',
  lines: {
    '10001': ['nan_talk', '救命，前面还有五个，我撑不了五个'],
    '10002': ['nan_talk', '不用排了，谁有多的裤子'],
    '10003': ['nan_talk', '终于轮到我了，咦，纸呢'],
    '10003_2': ['dui_talk', '纸在我这儿，你回来排队吧'],
  },
  steps: [
    {
      asks: '我在等我的外卖，边排边等',
      replies: [
        ['骑手在楼下', '穿黄衣服那个，在楼下喊你半天了', '坏了，我的酸辣粉'],
        ['让让我', '大哥让让我', '我又不急，你急啥'],
        ['吃完再来', '你都还没吃，来厕所干嘛', '我提前占个位'],
      ],
    },
    {
      asks: '我怕迟到，九点还有个会',
      replies: [
        ['现在九点半', '现在九点半了', '啊，老板要讲我的坏话了'],
        ['开会也能上', '你可以开会的时候上', '老板不许带马桶'],
        ['祝你顺利', '祝你开会顺利', '谢谢，那我先去顺利一下'],
      ],
    },
    {
      asks: '我就想找个地方，安静玩会游戏',
      replies: [
        ['里面没信号', '里面一格信号都没有', '没信号，那叫厕所吗，走了'],
        ['带我一个', '带我一个', '行，你在门外打'],
        ['别玩了', '别玩了，对眼睛不好', '你比我妈还烦'],
      ],
    },
    {
      asks: '我不急，我就爱排队',
      replies: [
        ['那边更长', '楼下卖鸡蛋的，队伍拐了三个弯', '三个弯，哪儿哪儿哪儿'],
        ['那我先', '你爱排，那我先上', '那不行，队乱了就不好看了'],
        ['我也爱排队', '我也爱排队', '知音呀，咱俩慢慢聊'],
      ],
    },
    {
      asks: '我是来修马桶的',
      replies: [
        ['我帮你试', '修好没有，总得有人试，我来', '专业，你请，别客气'],
        ['修多久', '要修多久', '快，三四天'],
        ['会修吗', '你会不会修呀', '不会，所以慢'],
      ],
    },
  ],
  game: {
    toilet: picture(backdrop('washroom')),
    nan: figure(
      person('man', {
        wears: 'casual',
        color: 'yellow',
        hair: 'tuft',
        mood: 'worried',
        slots: { ...STRUCK, sweat: { look: 'sweat' } },
        acts: { ...DUEL, animation: { motion: 'shake', mood: 'worried', seconds: 0.7 } },
      }),
      ON_LEFT,
    ),
    visitors: group({
      r1: figure(
        person('man', {
          wears: 'hoodie',
          color: 'red',
          hair: 'short',
          slots: { phone: { icon: 'mobile-phone', at: 'handRight', size: 80 } },
          acts,
        }),
        there,
      ),
      r2: figure(
        person('man', { wears: 'suit', slots: { bag: { icon: 'briefcase', at: 'handRight', size: 120 } }, acts }),
        there,
      ),
      r3: figure(
        person('man', {
          wears: 'tshirt',
          color: 'purple',
          hair: 'messy',
          slots: { music: { look: 'headphones' }, game: { icon: 'video-game', at: 'handRight', size: 100 } },
          acts,
        }),
        there,
      ),
      r4: figure(
        person('oldMan', { slots: { stool: { icon: 'folding-hand-fan', at: 'handRight', size: 100 } }, acts }),
        there,
      ),
      r5: figure(
        person('man', {
          wears: 'overalls',
          hair: 'balding',
          slots: { tool: { icon: 'wrench', at: 'handRight', size: 120 } },
          acts,
        }),
        there,
      ),
    }),
  },
});
