// Two aunts praise their own children at the gate of the kindergarten. Both children listen, and then exchange their mothers.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, DUEL, figure, hearts, picture, STRUCK } from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, ON_RIGHT, PAIR, rightTalk } from './replyDuel.scene.ts';

export default conversation({
  id: 30794,
  name: '嘴皮子大比拼',
  title: '夸娃不能输',
  loses: { at: 3, inTheEnd: true, back: 'step' },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    zuo_talk: { ...leftTalk('woman'), who: 'zuo' },
    you_talk: { ...rightTalk('woman'), who: 'you' },
    wa_talk: { at: [0, -95], voice: 'boy', who: 'wa1' },
  },
  asks: 'you_talk',
  replies: 'zuo_talk',
  lines: {
    '10001': ['you_talk', '哟，接孩子呀，我家这个可省心了'],
    '10002': ['you_talk', '还是我家的好，走，宝贝'],
    '10003': ['wa_talk', '阿姨，我想跟你回家'],
    '10003_2': ['zuo_talk', '啊，那我家这个，跟你妈走了'],
  },
  steps: [
    {
      asks: '我家的，自己吃饭，一粒不掉',
      replies: [
        ['我家的喂我', '我家的吃完，还喂我两口', '喂，喂你，我也想有人喂'],
        ['我家掉一地', '我家的掉一地', '养鸡呢这是'],
        ['真乖', '真乖呀', '那当然，随我'],
      ],
    },
    {
      asks: '我家的三岁就会背唐诗',
      replies: [
        ['他写了一首', '我家的自己写了一首，就一个字，啊', '啊，好，好意境'],
        ['我家不会', '我家的还不会', '哎哟，得抓紧了'],
        ['背来听听', '背一首听听', '今天嗓子不舒服'],
      ],
    },
    {
      asks: '我家的从来不哭',
      replies: [
        ['替别人哭', '我家的看别人摔了，他替人家哭', '这孩子，心比脸盆大'],
        ['天天哭', '我家的天天哭', '隔着三栋楼都听见了'],
        ['那是憋的', '那是憋着呢', '憋着也比嚎着强'],
      ],
    },
    {
      asks: '我家的昨天给我洗脚了',
      replies: [
        ['洗了全家的', '我家的洗了全家的，还有狗的', '四只脚的，那我比不过'],
        ['水烫不烫', '水烫不烫呀', '烫，烫我也笑着'],
        ['我没脚臭', '我没有脚气', '你说谁有呢'],
      ],
    },
    {
      asks: '反正我家的，最爱妈妈',
      replies: [
        ['你听他说', '那咱别说了，听听他俩怎么说', '说就说，宝贝，你说'],
        ['我家爱爸爸', '我家的最爱爸爸', '那你白养了'],
        ['我家爱糖', '我家的最爱糖', '一看就没教好'],
      ],
    },
  ],
  game: {
    park: picture(backdrop('park')),
    zuo: figure(
      person('mother', { wears: 'trenchCoat', color: 'teal', hair: 'wavy', slots: STRUCK, acts: DUEL }),
      ON_LEFT,
    ),
    you: figure(person('mother', { wears: 'evening', hair: 'curly', slots: STRUCK, acts: DUEL }), ON_RIGHT),
    wa1: figure(person('boy', { mood: 'bored', acts: { animation1: { motion: 'talk', mood: 'happy' } } }), {
      at: [45, -490],
      scale: 0.82,
    }),
    wa2: figure(person('boy', { mood: 'bored', hair: 'tuft', color: 'green' }), { at: [-50, -490], scale: 0.82 }),
    hearts: hearts(3, [0, 395]),
  },
});
