// He is too hot to sleep and she too cold. When everything in the flat has been tried, each finds out what the other one is good for.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { pairStoryScene } from './pairStory.scene.ts';

const held = (icon: string, size = 100) => ({ icon, at: 'handRight', size }) as const;
const she = { hair: 'long', hairColor: 'brown', wears: 'pyjamas', color: 'pink' } as const;
const he = { hair: 'short', wears: 'pyjamas', color: 'sky' } as const;

export default pairStoryScene({
  id: 30112,
  name: '你怕热我怕冷',
  title: '帮男女情侣正确入睡',
  loses: { at: 'end' },
  levelType: '搞笑',
  view: {
    at: [0, -150],
    width: 700,
    of: {
      woshi0: picture(backdrop('bedroom', 'night')),
      a0: figure(person('woman', { ...she, mood: 'cold' }), { at: [-150, -540], scale: 1.05 }),
      b0: figure(person('man', { ...he, mood: 'dizzy', slots: { han: { look: 'sweat' } } }), {
        at: [150, -540],
        scale: 1.05,
      }),
    },
  },
  calls: '女生',
  inHand: true,
  size: 1.05,
  people: [
    person('woman', { ...she, acts: { animation: { motion: 'shake', mood: 'cold' } } }),
    person('man', {
      ...he,
      slots: { han: { look: 'sweat' } },
      acts: { animation: { motion: 'idle', mood: 'dizzy' } },
    }),
  ],
  bubbles: {
    talk1: { at: [-170, 20], voice: 'woman' },
    talk2: { at: [170, 20], tail: 'right', voice: 'man' },
  },
  lines: {
    begin: ['talk1', '空调关了吧，我睫毛结冰了'],
    begin_2: ['talk2', '再开低点，我快熟了'],
    won: ['talk1', '全用上了，脚还是冰的'],
    won_2: ['talk2', '放我肚子上，哎呀真凉快'],
    won_3: ['talk1', '早知道，咱家就省两台电器'],
    lost: ['talk2', '我热得能给你煎个蛋'],
    lost_2: ['talk1', '煎吧，我正好暖暖手'],
  },
  steps: [
    {
      asks: '先换身睡觉穿的',
      left: ['毛袜子', 'icon:socks', held('socks')],
      right: ['大裤衩', 'icon:shorts', held('shorts')],
      first: 'left',
      says: ['脚趾头终于又认识我了', '两条腿一起谢谢你'],
      wrong: ['你让我穿这个去南极吗', '一只脚一个蒸笼'],
    },
    {
      asks: '睡前喝一口',
      left: ['冰水', 'icon:ice', { icon: 'ice', at: 'handLeft', size: 84 }],
      right: ['热牛奶', 'icon:glass-of-milk', { icon: 'glass-of-milk', at: 'handLeft', size: 84 }],
      first: 'right',
      says: ['喝下去，一路暖到脚后跟', '咕咚一声，肚子里下雪了'],
      wrong: ['牙齿自己打起快板来了', '喝完我能给牛洗桑拿'],
    },
    {
      asks: '床上铺点什么',
      left: ['电热毯', 'quilt', { look: 'blanket', color: 'red' }],
      right: ['凉席', 'yogaMat', { icon: 'draw:yogaMat', at: 'behind', size: 260 }],
      first: 'left',
      says: ['躺下去像块刚出炉的面包', '翻个身，又凉快一遍'],
      wrong: ['这席子是从冰箱里拿的吧', '再躺五分钟可以翻面了'],
    },
    {
      asks: '身上再贴一片',
      left: ['退热贴', 'icon:adhesive-bandage', { icon: 'adhesive-bandage', at: 'face', size: 70, dy: -34 }],
      right: ['暖宝宝', 'plasterPad', { icon: 'draw:plasterPad', at: 'chest', size: 74, dy: 30 }],
      first: 'right',
      says: ['贴一片，像抱了只小狗', '脑门终于不冒烟了'],
      wrong: ['脑门冻住了，别逗我笑', '你往烤箱里又塞了块炭'],
    },
    {
      asks: '床头开哪台好呢',
      left: ['暖风机', 'heater', held('draw:heater', 130)],
      right: ['电风扇', 'fan', held('draw:fan', 150)],
      first: 'left',
      says: ['风是热的，我的心也是', '别摇头，就对着我吹'],
      wrong: ['头发吹走了，人还在抖', '我听见自己滋滋响了'],
    },
    {
      asks: '衣服还得改一改',
      left: ['剪刀', 'icon:scissors', { icon: 'scissors', at: 'handLeft', size: 84 }],
      right: ['围巾', 'icon:scarf', { look: 'scarf', color: 'red' }],
      first: 'right',
      says: ['脖子有着落了，晚安', '剪俩窗户，通通风'],
      wrong: ['好好的睡衣，你给我开天窗', '脖子上这条，是刚煮好的吧'],
    },
    {
      asks: '睡前看点什么',
      left: ['情书', 'icon:love-letter', { icon: 'love-letter', at: 'handLeft', size: 84 }],
      right: ['雪山直播', 'icon:snow-capped-mountain', { icon: 'mobile-phone', at: 'handLeft', size: 84 }],
      first: 'left',
      says: ['看得我脸都发烫了', '主播冻哭了，我好羡慕'],
      wrong: ['屏幕里往外刮风', '写得太肉麻，我又出汗了'],
    },
    {
      asks: '她说，一床被子哪儿够',
      left: ['蚕丝被', 'quilt', { look: 'blanket', color: 'pink' }],
      right: ['棉被', 'dustSheet', { look: 'blanket', color: 'white' }],
      both: ['蚕丝被和棉被', 'quilt', [{ look: 'blanket', color: 'purple' }]],
      opening: 'merge',
      first: 'both',
      says: ['两床都是我的，谁也别拉', '拿走拿走，我盖空气'],
      wrong: ['就一床呀，那我只睡一半', '一盖上，我就开锅了'],
    },
  ],
  map1: {
    keting: picture(backdrop('livingRoom', 'evening')),
    kongtiao: picture('airConditioner', { at: [0, 160], size: 260 }),
    a1: figure(person('woman', { ...she, acts: { animation: { motion: 'shake', mood: 'cold' } } }), {
      at: [-150, -540],
      scale: 1.05,
    }),
    b1: figure(
      person('man', {
        ...he,
        slots: { han: { look: 'sweat' } },
        acts: { animation: { motion: 'wipe', mood: 'dizzy' } },
      }),
      { at: [150, -540], scale: 1.05 },
    ),
  },
  map2: { woshi: picture(backdrop('bedroom', 'night')) },
  map3: { woshi2: picture(backdrop('bedroom', 'night')) },
  ends: [
    { at: [-105, -540], scale: 1.05 },
    { at: [105, -540], scale: 1.05 },
  ],
});
