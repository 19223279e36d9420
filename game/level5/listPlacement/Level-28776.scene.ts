// Their suitcase flew to the north pole, and the honeymoon goes on. A towel is a bikini, a scarf and an evening dress.
// A towel, an umbrella and whatever else was in her handbag.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { rolePagesScene } from './rolePages.scene.ts';

export default rolePagesScene({
  id: 28776,
  name: '下一幕穿什么',
  title: '没有行李，玩遍七个地方',
  levelType: '搞笑',
  loses: { at: 5, back: 'mistake' },
  data: { besideIsFree: true },
  bubbles: { courier: { at: [190, 170], tail: 'right', voice: 'man' }, she: { at: [-130, 170], voice: 'woman' } },
  lines: {
    win: ['courier', '您的行李，刚从北极回来'],
    win2: ['she', '它玩得开心吗，怎么多了只企鹅'],
  },
  pages: [
    {
      name: '海边的她',
      who: { role: 'woman', hair: 'ponytail', wears: 'sundress', color: 'yellow', mood: 'worried' },
      voice: 'woman',
      place: backdrop('seaside'),
      asks: '到海边了，箱子去了北极，先来件泳衣',
      refuses: '这个下水就沉了',
      thanks: '别人看我们，说这对真时髦',
      gifts: [
        { name: '浴巾', icon: 'towel', says: '裹一裹，抹胸款，太阳好大', worn: { look: 'sash' } },
        {
          name: '雨伞',
          icon: 'icon:umbrella',
          says: '遮阳伞，还差个躺的地方',
          worn: { icon: 'umbrella', at: 'handRight', size: 210 },
        },
        { name: '塑料袋', icon: 'plasticBag', says: '吹满气，救生圈，别笑', lies: { stands: [120, -335], size: 150 } },
      ],
    },
    {
      name: '雪山上的她',
      who: { role: 'woman', hair: 'ponytail', wears: 'sundress', color: 'sky', mood: 'cold' },
      voice: 'woman',
      place: backdrop('cliff'),
      asks: '雪山零下十度，脖子里灌风',
      refuses: '雪说它不挡风',
      thanks: '滑下来了，刹车是我老公',
      gifts: [
        { name: '浴巾', icon: 'towel', says: '围巾有了，得有个滑的', worn: { look: 'scarf' } },
        {
          name: '拖鞋',
          icon: 'slippers',
          says: '一脚一只，滑雪板，哇啊',
          worn: { icon: 'draw:slippers', at: 'feet', size: 130 },
        },
        {
          name: '牙刷',
          icon: 'icon:toothbrush',
          says: '滑雪杆，短是短了点',
          worn: { icon: 'toothbrush', at: 'handRight', size: 110 },
        },
      ],
    },
    {
      name: '晚宴上的她',
      who: { role: 'woman', hair: 'ponytail', wears: 'sundress', color: 'purple', mood: 'smug' },
      voice: 'woman',
      place: backdrop('restaurant', 'evening'),
      asks: '船长请吃饭，要穿晚礼服',
      refuses: '船长看了一眼，放下了叉子',
      thanks: '船长问我裙子哪家的，我说酒店的',
      gifts: [
        { name: '浴巾', icon: 'towel', says: '拖地长裙，白的，有酒店名字', worn: { wear: 'evening', color: 'white' } },
        {
          name: '塑料袋',
          icon: 'plasticBag',
          says: '手包，限量，超市限量',
          worn: { icon: 'draw:plasticBag', at: 'handLeft', size: 110 },
        },
        {
          name: '牙刷',
          icon: 'icon:toothbrush',
          says: '发簪，薄荷味的',
          worn: { icon: 'toothbrush', at: 'head', size: 90, turn: 60 },
        },
      ],
    },
    {
      name: '丛林里的她',
      who: { role: 'woman', hair: 'ponytail', wears: 'sundress', color: 'green', mood: 'scared' },
      voice: 'woman',
      place: backdrop('forest'),
      asks: '导游说这有蚊子，还有更大的',
      refuses: '蚊子从它中间飞过去了',
      thanks: '大的那个是导游，他迷路了',
      gifts: [
        {
          name: '塑料袋',
          icon: 'plasticBag',
          says: '套头上，蚊子在外面骂',
          worn: { icon: 'draw:plasticBag', at: 'head', size: 130, dy: 60 },
        },
        {
          name: '拖鞋',
          icon: 'slippers',
          says: '啪，打中了，继续走',
          worn: { icon: 'draw:slippers', at: 'handRight', size: 120 },
        },
        {
          name: '雨伞',
          icon: 'icon:umbrella',
          says: '打开，吓跑一只熊',
          worn: { icon: 'umbrella', at: 'handLeft', size: 210 },
        },
      ],
    },
    {
      name: '剧院里的她',
      who: { role: 'woman', hair: 'ponytail', wears: 'sundress', color: 'red', mood: 'bored' },
      voice: 'woman',
      place: backdrop('stage'),
      asks: '歌剧四小时，坐最后一排，看不见',
      refuses: '看是看见了，看见前排后脑勺',
      thanks: '看清了，台上也有个穿浴巾的',
      gifts: [
        {
          name: '牙刷',
          icon: 'icon:toothbrush',
          says: '望远镜，没有，那就剔剔牙',
          worn: { icon: 'toothbrush', at: 'handRight', size: 100 },
        },
        { name: '浴巾', icon: 'towel', says: '冷气太足，盖腿，顺便睡会儿', worn: { look: 'blanket', color: 'white' } },
        {
          name: '拖鞋',
          icon: 'slippers',
          says: '高跟鞋脱了，舒服，谁在闻',
          worn: { icon: 'draw:slippers', at: 'feet', size: 120 },
        },
      ],
    },
    {
      name: '古堡里的她',
      who: { role: 'woman', hair: 'ponytail', wears: 'sundress', color: 'grey', mood: 'scared' },
      voice: 'woman',
      place: backdrop('hauntedHouse'),
      asks: '住古堡，半夜有人敲门，我也得吓他',
      refuses: '鬼说，这个不可怕',
      thanks: '鬼退房了，嫌这屋闹鬼',
      gifts: [
        { name: '浴巾', icon: 'towel', says: '飘起来，呜，比他白', worn: { look: 'longVeil' } },
        {
          name: '雨伞',
          icon: 'icon:umbrella',
          says: '翅膀张开，哗',
          worn: { icon: 'umbrella', at: 'behind', size: 260 },
        },
        {
          name: '塑料袋',
          icon: 'plasticBag',
          says: '哗啦哗啦，这声音谁都怕',
          worn: { icon: 'draw:plasticBag', at: 'handRight', size: 120 },
        },
      ],
    },
    {
      name: '回家的她',
      who: { role: 'woman', hair: 'ponytail', wears: 'sundress', color: 'orange', mood: 'sad' },
      voice: 'woman',
      place: backdrop('hallway', 'evening'),
      asks: '到家了，外面下雨，钥匙在箱子里',
      refuses: '门不认这个',
      thanks: '门开了，妈在里面，穿着我的睡衣',
      gifts: [
        {
          name: '雨伞',
          icon: 'icon:umbrella',
          says: '先躲雨，这回是正经用',
          worn: { icon: 'umbrella', at: 'handRight', size: 210 },
        },
        {
          name: '牙刷',
          icon: 'icon:toothbrush',
          says: '捅一捅锁眼，牙刷说它尽力了',
          worn: { icon: 'toothbrush', at: 'handLeft', size: 100 },
        },
        {
          name: '拖鞋',
          icon: 'slippers',
          says: '换上拖鞋，等吧，像在自己家',
          worn: { icon: 'draw:slippers', at: 'feet', size: 120 },
        },
      ],
    },
  ],
  finale: {
    door: picture(backdrop('hallway')),
    sheSk: figure(
      person('woman', {
        hair: 'ponytail',
        wears: 'sundress',
        color: 'orange',
        mood: 'shocked',
        slots: { towel: { look: 'scarf' } },
      }),
      { at: [-140, -335], scale: 0.95 },
    ),
    courierSk: figure(person('man', { wears: 'overalls', mood: 'happy' }), { at: [190, -335], scale: 0.95 }),
    bag: picture('suitcase', { stands: [60, -340], size: 130 }),
    penguin: picture('icon:penguin', { stands: [290, -340], size: 110 }),
  },
});
