// A matchmaker asks about a young man, and his friend has a kind word for each of his faults. She is too good at it.

import { drawUi, person } from '../../../art/index.ts';
import { backdrop, conversation, figure, group, hearts, picture, touched, words } from '../../../workshop/kit/index.ts';
import { leftTalk, rightTalk } from './replyDuel.scene.ts';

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
    nv_talk: { ...leftTalk('woman', 112), who: 'nv' },
    nan_talk: { at: [0, 150], voice: 'man', who: 'nan' },
    mei_talk: { ...rightTalk('oldWoman', 95), who: 'girl' },
  },
  asks: 'mei_talk',
  replies: 'nv_talk',
  lines: {
    '10001': ['nv_talk', '放心，我帮你说好话，你别开口'],
    '10001_2': she('说吧，瓜子我都自带了'),
    '10002': she('这媒我可说不了，瓜子我带走了'),
    '10003': she('说媒三十年，头一回被人截胡'),
    '10003_2': ['nv_talk', '等等，我夸人是按句收费的'],
    '10003_3': ['nan_talk', '那先夸一辈子的'],
  },
  steps: [
    {
      asks: '小帅早上几点起呀',
      replies: [
        ['睡眠好', '他睡眠特别好，打雷都不醒', she('睡得好，身体就好')],
        ['他很懒', '他可懒了，中午才起', she('那谁送孩子上学呀')],
        ['五点晨跑', '五点就起来晨跑', she('那他怎么还穿着拖鞋')],
      ],
    },
    {
      asks: '他花钱大方不',
      replies: [
        ['会过日子', '他会过日子，纸巾都分层用', she('勤俭持家，难得')],
        ['抠门', '抠门，纸巾都要晾干', she('那彩礼他晾不晾')],
        ['特别大方', '大方，花钱像流水', she('那他刚才还蹭我瓜子')],
      ],
    },
    {
      asks: '他怎么一句话都不说',
      replies: [
        ['稳重', '他稳重，三句话够用一天', she('稳重好，不吵架')],
        ['闷葫芦', '他就是个闷葫芦', she('那他俩过日子，光听钟响呀')],
        ['他很幽默', '他可幽默了，天天讲笑话', she('那讲一个，我等着')],
      ],
    },
    {
      asks: '会做饭吗',
      replies: [
        ['口味清淡', '会，他做的都很清淡，养生', she('清淡好，我天天喝粥')],
        ['只会烧水', '只会烧水，还烧干过', she('那锅还在不在')],
        ['五星大厨', '他是五星大厨', she('那中午我就在这吃了')],
      ],
    },
    {
      asks: '他有自己的房子没有',
      replies: [
        ['孝顺', '他孝顺，一天都舍不得离开爸妈', she('孝顺的孩子，心肠好')],
        ['没有房', '没有，床都是小学买的', she('那腿伸得直吗')],
        ['有三套', '有三套，都在市中心', she('走，带我看看去')],
      ],
    },
    {
      asks: '听说他还会唱歌',
      replies: [
        ['有感染力', '有感染力，他一唱，狗都跟着唱', she('小动物都喜欢他呀')],
        ['很难听', '难听，邻居都搬走两家了', she('那我也先走了')],
        ['像大歌星', '跟大歌星一个样', she('来，唱两句，我录下来')],
      ],
    },
    {
      asks: '以前相过亲吗',
      replies: [
        ['经验丰富', '他经验丰富，就差您这一回了', she('那我可得好好说')],
        ['没人要他', '九十九个都没看上他', she('我也不缺这一个')],
        ['从来没有', '没有，这是第一次', she('第一次？上回也是我说的')],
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
      tips: '上滑小帅，点击手机',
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
          at_10003_3: { motion: 'talk', mood: 'love' },
          xinfu: { motion: 'happy', mood: 'love' },
        },
      }),
      { at: [0, -385], scale: 0.98 },
    ),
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
          at_10002: { motion: 'talk', mood: 'bored' },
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
      action1: touched([170, 360], { at: [0, -150] }),
      action2: touched('icon:mobile-phone', { at: [0, -120], size: 110, hidden: true }),
    }),
  },
});
