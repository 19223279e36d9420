// She keeps a parking space by standing on it, and a man with a big car threatens to call people. She has
// a telephone, too. Who comes is his mother, and the car is hers. Whoever shouts has borrowed something.

import { path } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { area, backdrop, conversation, figure, hearts, picture } from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, PAIR, rightTalk } from './replyDuel.scene.ts';

const hidden = true;
const space = drawing(
  () =>
    path('M8,146L70,6H350L412,146Z', '#8d93a6') +
    path('M8,146L70,6H350L412,146', 'none', 'stroke="#ffffff" stroke-width="10" stroke-linejoin="round"'),
);
const mother = { motion: 'stomp', mood: 'angry' } as const;

export default conversation({
  id: 30170,
  name: '再吵我叫人了',
  title: '守住你的停车位',
  loses: { at: 3, inTheEnd: true },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    nv_talk: { ...leftTalk('woman'), who: 'nv' },
    nan_talk: { ...rightTalk('man'), who: 'nan' },
    ma_talk: { at: [-150, 130], voice: 'oldWoman', who: 'after_10003_2' },
    er_talk: { at: [190, 130], tail: 'right', voice: 'man', who: 'er' },
  },
  asks: 'nan_talk',
  replies: 'nv_talk',
  faces: { '701_1': 'smug' },
  lines: {
    '10001': ['nan_talk', '让开，我要停车，再吵我叫人了'],
    '10002': ['nan_talk', '停好了，姑娘，帮我看会车'],
    '10003': ['er_talk', '来就来，我可没怕过谁'],
    '10003_2': ['ma_talk', '又偷开我的车，给我停回家去'],
    '10003_3': ['er_talk', '妈，我就兜了一小圈'],
  },
  steps: [
    {
      asks: '这车位，我先看见的',
      replies: [
        ['先看见月亮', '你还先看见月亮呢，停上去呀', '月，月亮上没有充电桩'],
        ['我先来的', '是我先来的', '我是用眼睛先占的'],
        ['对不起', '对不起呀', '对不起就让开'],
      ],
    },
    {
      asks: '你就一个人，又没有车',
      replies: [
        ['我在倒车', '我就是车，我在倒车，嘀，嘀', '别，别过来，我退后'],
        ['车在路上', '我车在路上', '在路上，那就停路上'],
        ['我在等人', '我在这等人', '等人去车站等'],
      ],
    },
    {
      asks: '这车比你家房子贵，平时都不让我开',
      replies: [
        ['谁不让', '谁不让你开呀', '我妈，不，我，我司机'],
        ['那你住车里', '那你晚上住车里呀', '住就住，座椅比你家床软'],
        ['我摸一下', '那让我摸一下', '摸一下，五百'],
      ],
    },
    {
      asks: '我认识你们物业',
      replies: [
        ['我就是物业', '我就是物业，你认识我吗', '面，面熟，面熟'],
        ['我也认识', '我也认识', '他听我的，不听你的'],
        ['认识几个', '你认识几个', '认识看门的那条狗'],
      ],
    },
    {
      asks: '我哥练拳的，一拳一棵树',
      replies: [
        ['种回去了吗', '树呢，种回去没有，罚款两千', '他，他练的是广播操'],
        ['我好怕', '我好怕呀', '怕就对了，让开'],
        ['我也练过', '我也练过', '练过什么，练嘴吗'],
      ],
    },
    {
      asks: '我数三下，三，二',
      replies: [
        ['一，到你了', '一，好了，到你了', '到，到我什么'],
        ['慢点数', '你慢点数', '三，二点五，二'],
        ['四', '四', '你别捣乱，我重新数'],
      ],
    },
    {
      asks: '有本事，你也叫人呀',
      replies: [
        ['叫就叫', '叫就叫，来人呀', '喊大声点，我没听见'],
        ['我有人', '我有的是人', '人呢，都是透明的吗'],
        ['算了吧', '算了，多伤和气', '哈哈，没人了吧'],
      ],
      deed: '喂，阿姨，您儿子又开您的车',
      saves: true,
      takes: 'shouji',
      onto: 'shen',
      tips: '上滑打开包，拖动手机给女人',
    },
  ],
  openers: { bao: { by: 'up', was: 'icon:handbag', at: [-20, -440], size: 130, after: 6, stays: true, front: true } },
  things: { shouji: { what: 'icon:mobile-phone', at: [-20, -320], size: 110, behind: 'bao' } },
  goes: { '10002': { che: [-150, -380] }, '10003': { che2: [-90, -290] } },
  pages: {
    '10003': {
      jie: picture(backdrop('street')),
      che3: picture('car', { at: [250, -228], size: 420 }),
      wei2: picture(space, { at: [-150, -480], size: 460 }),
      che2: picture('taxi', { at: [-760, -290], size: 480 }),
      after_10003_2: figure(
        person('oldWoman', {
          wears: 'evening',
          color: 'wine',
          mood: 'angry',
          slots: { gan: { icon: 'draw:rollingPin', at: 'handRight', size: 150 } },
          acts: { animation: mother, animation1: { motion: 'argue', mood: 'angry' } },
        }),
        { at: [-30, -480], scale: 1.05, hidden },
      ),
      nv2: figure(person('woman', { wears: 'suit', color: 'teal', hair: 'ponytail', mood: 'smug' }), {
        at: [-250, -465],
      }),
      er: figure(
        person('man', {
          wears: 'suit',
          color: 'gold',
          hair: 'slick',
          mood: 'smug',
          acts: {
            animation1: { motion: 'argue', mood: 'smug' },
            at_10003_2: { motion: 'still', mood: 'shocked' },
            at_10003_3: { motion: 'shake', mood: 'scared' },
          },
        }),
        { at: [215, -480], scale: [-1, 1] },
      ),
    },
  },
  room: {
    street: picture(backdrop('street')),
    wei: picture(space, { at: [-150, -480], size: 460 }),
    che: picture('car', { at: [250, -228], size: 420 }),
  },
  game: {
    shen: area([220, 470], { at: [-185, -200] }),
    nv: figure(
      person('woman', {
        wears: 'suit',
        color: 'teal',
        hair: 'ponytail',
        slots: { after_704: { icon: 'mobile-phone', at: 'handRight', size: 84, hidden } },
        acts: {
          animation1: { motion: 'talk', mood: 'happy' },
          while_right: { motion: 'handsOnHips', mood: 'smug' },
          while_wrong: { motion: 'scared', mood: 'worried' },
          at_704: { motion: 'phone', mood: 'smug' },
          at_10002: { motion: 'cry', mood: 'cry' },
        },
      }),
      ON_LEFT,
    ),
    nan: figure(
      person('man', {
        wears: 'suit',
        color: 'gold',
        hair: 'slick',
        slots: { jing: { look: 'sunglasses' } },
        acts: {
          animation1: { motion: 'argue', mood: 'smug' },
          while_right: { motion: 'shake', mood: 'shocked' },
          while_wrong: { motion: 'laugh', mood: 'joy' },
          at_704: { motion: 'scared', mood: 'scared' },
        },
      }),
      { at: [190, -465], scale: [-1.05, 1.05] },
    ),
    hearts: hearts(3, [0, 395]),
  },
});
