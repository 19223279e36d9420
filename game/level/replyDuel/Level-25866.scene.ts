// A robber comes into a bank and is told to take a number. He is polite by the time it is his turn, and then the counter closes.

import { drawProp, person } from '../../../art/index.ts';
import {
  backdrop,
  conversation,
  DUEL,
  figure,
  group,
  hearts,
  picture,
  STRUCK,
  touched,
} from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, ON_RIGHT, PAIR, rightTalk } from './replyDuel.scene.ts';

export default conversation({
  id: 25866,
  name: '劫匪大哥别急',
  title: '稳住抢银行的大哥',
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    nv_talk: { ...leftTalk('woman'), who: 'nv' },
    zei_talk: { ...rightTalk('man'), who: 'zei' },
  },
  asks: 'zei_talk',
  replies: 'nv_talk',
  lines: {
    '10001': ['zei_talk', '抢，抢劫，把钱装这个袋子里'],
    '10002': ['zei_talk', '你们效率真高，下次还抢这家'],
    '10003': ['nv_talk', '先生，我们五点下班，明天请早'],
    '10003_2': ['zei_talk', '那我这个号，明天还能用吗'],
  },
  steps: [
    {
      asks: '快点，别逼我动手',
      replies: [
        ['请先取号', '先生，请先到门口取个号', '啊，还，还要取号'],
        ['别动手', '别动手，我这就给您拿钱', '这才对嘛，利索点'],
        ['您动一个', '您动一个我看看', '那我可真动了啊'],
      ],
    },
    {
      asks: '我是八十八号，前面还有几个',
      replies: [
        ['八十七个', '八十七个，那边有热水和报纸', '还有热水，你们服务真好'],
        ['您先来', '您是贵宾，您先来', '早说呀，我站半天了'],
        ['不知道', '不知道，你自己数', '什么态度，我要投诉，先给钱'],
      ],
    },
    {
      asks: '叫到我了，装满，要新的',
      replies: [
        ['填张单子', '麻烦填张单子，抢多少写大写', '壹后面那个字，咋写来着'],
        ['新的没有', '新的没有了，旧的行吗', '行，旧的也装满'],
        ['要几袋', '您要几袋', '先来三袋，不够再说'],
      ],
    },
    {
      asks: '填好了，写错三张，这张行了吧',
      replies: [
        ['看下证件', '行了，出示下身份证，复印两面', '复，复印店在哪'],
        ['行了', '行了，钱给您装好了', '谢谢啊，你字典还你'],
        ['错别字', '劫写成了节日的节', '那祝你节日快乐，快给钱'],
      ],
    },
    {
      asks: '办这么多手续，我都不想抢了',
      replies: [
        ['那您办张卡', '那您办张卡吧，存钱送鸡蛋', '送几个，我正好有二十块'],
        ['再坚持下', '别放弃，再坚持一下', '你说得对，做事要有始有终'],
        ['太好了', '太好了，那您快走', '你赶我，我偏不走'],
      ],
    },
    {
      asks: '咦，外面怎么这么安静',
      replies: [
        ['今天人少', '今天天热，人少', '人少好，人少我不紧张'],
        ['您听错了', '您听错了，可热闹了', '我耳朵好着呢'],
        ['要不您看看', '要不您出去看看', '我不去，你当我傻'],
      ],
      deed: ['zei_talk', '外面的警察，也在排队取号'],
      tips: '右滑窗帘',
    },
  ],
  game: {
    bank: picture(backdrop('office')),
    jing: group(
      {
        view: picture('window', { at: [-215, 230], size: 240 }),
        one: figure(person('policeman', { mood: 'bored' }), { at: [-260, 115], scale: 0.4 }),
        two: figure(person('policewoman', { mood: 'bored' }), { at: [-165, 115], scale: 0.4 }),
      },
      { hidden: true },
    ),
    nv: figure(person('woman', { wears: 'suit', hair: 'bun', mood: 'happy', slots: STRUCK, acts: DUEL }), ON_LEFT),
    zei: figure(
      person('thief', {
        slots: { ...STRUCK, sack: { icon: 'draw:sack', at: 'handRight', size: 130 } },
        acts: DUEL,
      }),
      ON_RIGHT,
    ),
    imgNode: group({ lianzi_box: touched(drawProp('curtains'), { at: [-215, 235], size: 280 }) }),
    hearts: hearts(3, [0, 395]),
  },
});
