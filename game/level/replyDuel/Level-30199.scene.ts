// A matchmaker asks about a young man, and his friend has a kind word for each of his faults: the one that this old woman wants to
// hear. She is too good at it. He has three sentences a day.

import { path } from '../../../art/draw.ts';
import { drawing, drawUi, person } from '../../../art/index.ts';
import {
  backdrop,
  component,
  conversation,
  figure,
  group,
  hearts,
  picture,
  touched,
  words,
} from '../../../workshop/kit/index.ts';
import { leftTalk, rightTalk } from './replyDuel.scene.ts';

const ringing = drawing(() =>
  [-76, -98, 76, 98]
    .map(x => path(`M${x},-26q${x / 6},26 0,52`, 'none', 'stroke="#ff9f1c" stroke-width="9" stroke-linecap="round"'))
    .join(''),
);
const she = (text: string) => ['mei_talk', text] as const;

export default conversation({
  id: 30199,
  name: '给小帅说好话',
  title: '把小帅的特点高情商转述',
  loses: { at: 1 },
  levelType: '搞笑',
  view: { at: [0, -75], width: 750 },
  data: {
    traits: [
      ['天天睡到中午', '闹钟睡坏三个', '她打电话才醒'],
      ['一包纸巾用半年', '买菜只买打折的', '瓜子都是蹭的'],
      ['一天只说三句话', '一句是嗯', '另外两句也是'],
      ['只会做白开水', '烧干过两回', '锅是借的'],
      ['还住在爸妈家', '睡小学买的床', '脚伸在外面'],
      ['一唱歌狗就叫', '邻居搬走两家', '狗也想搬'],
      ['相亲九十九次', '一次都没成', '回回要她陪着'],
      ['好像有话要说', '手老捂着怀里', '怀里还在响'],
    ],
  },
  bubbles: {
    nv_talk: { ...leftTalk(112), who: 'nv' },
    nan_talk: { at: [0, 150], who: 'nan' },
    mei_talk: { ...rightTalk(95), who: 'girl' },
  },
  asks: 'mei_talk',
  replies: 'nv_talk',
  lines: {
    start: ['nv_talk', '放心，我帮你说好话，你别开口'],
    start2: she('说吧，瓜子我都自带了'),
    lose: she('这媒我可说不了，瓜子我带走了'),
    win: she('说媒三十年，头一回被人截胡'),
    win2: ['nv_talk', '等等，我夸人是按句收费的'],
    win3: ['nan_talk', '那先夸一辈子的'],
    win4: ['nan_talk', '坏了，今天三句话说完了'],
  },
  steps: [
    {
      asks: '小帅早上几点起呀，我就看重身体',
      replies: [
        ['睡眠好', '他睡眠特别好，打雷都不醒', '真好，我数羊，羊都先睡了'],
        ['爱做梦', '他爱做梦，梦比别人都长', '那一年，能醒几回'],
        ['五点晨跑', '五点就起来晨跑', '那他怎么还穿着睡衣'],
      ],
    },
    {
      asks: '他花钱咋样，我最恨大手大脚',
      replies: [
        ['会过日子', '他会过日子，纸巾都分层用', '分层用，我咋就没想到'],
        ['特别大方', '大方，花钱像流水', '流水，那彩礼也流走了'],
        ['菜贩都怕他', '会讲价，菜贩见他就收摊', '那以后，上哪买菜'],
      ],
    },
    {
      asks: '他怎么不说话，我家老头一吵一天',
      replies: [
        ['稳重', '他稳重，三句话够用一天', '三句好，我家老头一口气八百句'],
        ['很幽默', '他可幽默了，天天讲笑话', '那不跟我家老头一样吵'],
        ['一想三年', '他在想事情，想了三年', '三年，想出来没有'],
      ],
    },
    {
      asks: '会做饭吗，医生不让我吃油吃盐',
      replies: [
        ['口味清淡', '会，他做的都很清淡，养生', '清淡好，我的牙也能歇歇'],
        ['五星大厨', '他是五星大厨，菜又油又香', '那我可没口福了'],
        ['火力猛', '他火力猛，锅都烧干两回', '那锅，他赔了没有'],
      ],
    },
    {
      asks: '有房没有，我儿子有房，就不回家',
      replies: [
        ['孝顺', '他孝顺，一天都舍不得离开爸妈', '能不能让我儿子跟他学学'],
        ['有三套', '有三套，一天换一套', '三套，又是个不回家的'],
        ['很念旧', '他念旧，床都睡小学那张', '那腿，伸得直吗'],
      ],
    },
    {
      asks: '他会唱歌吗，我只信小狗的耳朵',
      replies: [
        ['狗都跟唱', '有感染力，他一唱，狗都跟着唱', '我家狗正缺个搭档呢'],
        ['像大歌星', '跟大歌星一个样', '歌星，狗又不追星'],
        ['邻居爱听', '邻居听完，都换新房子了', '那我也先换个地方'],
      ],
    },
    {
      asks: '以前相过亲吗，生手我可不带',
      replies: [
        ['经验丰富', '他经验丰富，就差您这一回了', '老手呀，那好说'],
        ['很抢手', '抢手，九十九家都见过他', '那九十九家，怎么都不要'],
        ['第一次', '没有，特意等您第一次', '第一次，上回也是我说的'],
      ],
    },
    {
      asks: '这么好，你怎么不自己留着',
      replies: [
        ['我不配', '我哪配得上他呀', she('你都不敢要，谁敢要')],
        ['送您了', '您喜欢，送您了', she('我都六十八了')],
        ['我眼光高', '我眼光比较高', she('那就是他不好')],
      ],
      deed: ['nan_talk', '妈，不用相了，夸我的这个就行'],
      tips: '上滑小帅，|点击手机',
    },
  ],
  game: {
    home: picture(backdrop('room')),
    nan: figure(
      person('man', {
        idle: 'daiji',
        wears: 'pyjamas',
        mood: 'shy',
        slots: { phone: { icon: 'mobile-phone', at: 'handRight', size: 80, hidden: true } },
        acts: {
          shuohua: { motion: 'phone', mood: 'love', shows: ['phone'] },
          dianji: { motion: 'shake', mood: 'sad' },
          at_8: { motion: 'hugSelf', mood: 'shy' },
          na: { motion: 'carry', mood: 'love' },
          at_804: { motion: 'phone', mood: 'love', shows: ['phone'] },
          at_win: { motion: 'phone', mood: 'love', shows: ['phone'] },
          at_win3: { motion: 'talk', mood: 'love' },
          at_win4: { motion: 'scared', mood: 'shocked' },
        },
      }),
      { at: [0, -385], scale: 0.98 },
    ),
    // Something rings under his arms until he takes it out.
    after_8: picture(ringing, {
      at: [0, -150],
      hidden: true,
      has: [component('NodeAnimation', { motion: 'swing', size: 10, seconds: 0.18 })],
    }),
    nv: figure(
      person('woman', {
        idle: 'daiji',
        hair: 'bob',
        acts: {
          shuohua: 'talk',
          dianji: { motion: 'scared', mood: 'shocked' },
          deyi: { motion: 'handsOnHips', mood: 'smug' },
        },
      }),
      { at: [-225, -465], scale: 1.1 },
    ),
    girl: figure(
      person('oldWoman', {
        idle: 'daiji',
        color: 'red',
        slots: {
          flower: { icon: 'hibiscus', at: 'head', size: 70 },
          fan: { icon: 'folding-hand-fan', at: 'handLeft', size: 110 },
          guazi: { icon: 'draw:seeds', at: 'handRight', size: 76 },
        },
        acts: {
          shuohua: 'talk',
          mianyi: { motion: 'nod', mood: 'joy' },
          at_lose: { motion: 'talk', mood: 'bored' },
          dianji: { motion: 'no', mood: 'bored' },
        },
      }),
      { at: [225, -465], scale: [-1.1, 1.1] },
    ),
    markbg: picture(
      drawUi('messageBox', 300, 124),
      { at: [0, 371], hidden: true },
      {
        txt1: words('', { letters: 24, color: '#c2410c' }, { at: [0, 30], size: [280, 40] }),
        txt2: words('', { letters: 24, color: '#c2410c' }, { at: [0, 2], size: [280, 40] }),
        txt3: words('', { letters: 24, color: '#c2410c' }, { at: [0, -26], size: [280, 40] }),
      },
    ),
    hearts: hearts(1, [-200, 371]),
    imgNode: group({
      action1: touched([170, 540], { at: [0, -140] }),
      action2: touched('icon:mobile-phone', { at: [0, -120], size: 110, hidden: true }),
    }),
  },
});
