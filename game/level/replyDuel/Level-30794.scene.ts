// Two mothers praise their children at the gate of the kindergarten. The children listen, and in the end
// they say themselves what they are like. Whatever her child can do, the other one does it for everybody.

import { rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import {
  backdrop,
  collage,
  conversation,
  DUEL,
  figure,
  picture,
  STRUCK,
  touched,
} from '../../../workshop/kit/index.ts';
import { TALKS } from './replyDuel.scene.ts';

/** For eating up. */
const award = collage(
  [drawing(() => rect(0, 0, 150, 108, '#ffd23e', 8) + rect(9, 9, 132, 90, '#fff6d8', 5)), 0, 0],
  ['icon:cooked-rice', -26, 0, 62],
  ['icon:1st-place-medal', 36, 0, 54],
);

export default conversation({
  id: 30794,
  name: '嘴皮子大比拼',
  title: '夸娃不能输',
  loses: { at: 3, inTheEnd: true, back: 'step', strictly: { at: 3, back: 'step' } },
  levelType: '搞笑',
  view: {
    at: [0, -72],
    width: 750,
    of: {
      park0: picture(backdrop('park')),
      zuo0: figure(person('mother', { wears: 'trenchCoat', color: 'teal', hair: 'wavy', mood: 'smug' }), {
        at: [-245, -465],
      }),
      you0: figure(person('mother', { wears: 'evening', hair: 'curly', mood: 'smug' }), { at: [245, -465] }),
      hai10: figure(person('boy', { mood: 'bored' }), { at: [-72, -450], scale: 1.05 }),
      hai20: figure(person('boy', { mood: 'bored', hair: 'tuft', color: 'green' }), { at: [82, -450], scale: 1.05 }),
    },
  },
  bubbles: {
    zuo_talk: { at: [-230, 125], voice: 'woman' },
    you_talk: { at: [230, 125], tail: 'right', voice: 'woman' },
    wa1_talk: { at: [-62, 125], voice: 'boy', who: 'hai1' },
    wa2_talk: { at: [75, 125], voice: 'boy', who: 'hai2' },
  },
  asks: 'you_talk',
  replies: 'zuo_talk',
  lines: {
    '10001': ['you_talk', '我家这个可省心了，从不跟我说话'],
    '10002': ['you_talk', '还是我家的好，走，宝贝'],
    '10002_2': ['wa2_talk', '妈，刚才那些，说的是谁呀'],
    '10003': ['wa2_talk', '妈，我也会，是你没空听'],
    '10003_2': ['you_talk', '妈听，妈现在就听'],
    wa1: ['zuo_talk', '宝贝，告诉阿姨，你会什么'],
    wa1_1: ['wa1_talk', '别的我都不会，就会爱妈妈'],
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
        ['我没脚臭', '我又没有脚臭', '你说谁有呢'],
      ],
    },
    {
      asks: '我家的会说三国话',
      replies: [
        ['会跟狗说话', '我家的会跟狗说话，狗还听他的', '三国话，可一句也没跟我说过'],
        ['哪三国', '哪三国呀', '魏国，蜀国，吴国'],
        ['我家大舌头', '我家的还大舌头呢', '多练练，别耽误了'],
      ],
    },
    {
      asks: '我家的睡觉都在学习',
      replies: [
        ['梦里当老师', '我家的梦里当老师，给你家的上课', '怪不得，他早上喊老师好'],
        ['学什么', '睡着了学什么', '学，学呼吸'],
        ['我家尿床', '我家的睡觉尿床', '哎呀，这么大了还画地图'],
      ],
    },
    {
      asks: '我家的最爱妈妈，你家的会说吗',
      replies: [
        ['我家爱爸爸', '我家的最爱爸爸', '那你白养了'],
        ['我家爱糖', '我家的最爱糖', '一看就没教好'],
        ['我家也爱我', '我家的也爱我', '也，一个也字就输了'],
      ],
      deed: true,
      by: 'double',
      of: 'wa1',
      takes: 'jiangzhuang',
      onto: 'you',
      saves: true,
      tips: '双击左边的孩子，或者长按他的书包，拖动奖状给对面的妈妈',
    },
  ],
  openers: { shubao: { by: 'hold', was: 'icon:backpack', at: [-150, -440], size: 124, after: 6, front: true } },
  things: { jiangzhuang: { what: award, at: [-150, -430], size: 110, behind: 'shubao' } },
  room: { park: picture(backdrop('park')) },
  game: {
    zuo: figure(
      person('mother', {
        wears: 'trenchCoat',
        color: 'teal',
        hair: 'wavy',
        slots: STRUCK,
        acts: { ...DUEL, animation3: { motion: 'cry', mood: 'cry' } },
      }),
      {
        at: [-235, -440],
      },
    ),
    you: figure(
      person('mother', {
        wears: 'evening',
        hair: 'curly',
        slots: STRUCK,
        acts: {
          ...DUEL,
          animation3: { motion: 'still', mood: 'shy' },
          at_10003: { motion: 'still', mood: 'shocked' },
          at_10003_2: { motion: 'hug', mood: 'cry' },
        },
      }),
      { at: [235, -440], scale: [-1, 1] },
    ),
    wa1: touched([130, 300], { at: [-62, -300] }),
    hai1: figure(person('boy', { mood: 'bored', acts: { ...TALKS, at_wa1_1: { motion: 'shout', mood: 'joy' } } }), {
      at: [-62, -490],
      scale: 0.85,
    }),
    hai2: figure(
      person('boy', {
        mood: 'bored',
        hair: 'tuft',
        color: 'green',
        acts: { ...TALKS, at_10003: { motion: 'talk', mood: 'shy' } },
      }),
      {
        at: [75, -490],
        scale: 0.85,
      },
    ),
  },
});
