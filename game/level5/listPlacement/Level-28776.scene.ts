// Their suitcase flew to the south pole, and the honeymoon goes on. A towel is a bikini, a scarf and an evening dress.
// A towel, an umbrella and whatever else there is in a hotel room.

import { byItself, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { onCloth, rolePagesScene } from './rolePages.scene.ts';

const she = { role: 'woman', hair: 'ponytail', wears: 'sundress', color: 'orange' } as const;

export default rolePagesScene({
  id: 28776,
  name: '下一幕穿什么',
  title: '没有行李，玩遍七个地方',
  levelType: '搞笑',
  loses: { at: 5, back: 'mistake' },
  data: { besideIsFree: true, asSteps: true },
  bubbles: { courier: { at: [190, 170], tail: 'right', voice: 'man' }, she: { at: [-130, 170], voice: 'woman' } },
  lines: {
    win: ['courier', '您的行李，刚从南极回来'],
    win2: ['she', '它玩得开心吗，怎么多了只企鹅'],
  },
  pages: [
    {
      name: '海边的她',
      who: { ...she, mood: 'worried' },
      voice: 'woman',
      place: backdrop('seaside'),
      asks: '到海边了，箱子去了南极，先来件泳衣',
      refuses: '这个下水就沉了',
      thanks: '别人看我，说这身真时髦',
      gifts: [
        { name: '浴巾', icon: 'towel', says: '裹一裹，抹胸款，太阳好大', worn: { look: 'blanket', color: 'sky' } },
        {
          name: '雨伞',
          icon: 'icon:umbrella',
          says: '遮阳伞，脸上也得抹点啥',
          worn: { icon: 'umbrella', at: 'handRight', size: 210 },
        },
        {
          name: '香皂',
          icon: 'icon:soap',
          says: '防晒霜，一出汗就起泡',
          worn: { icon: 'soap', at: 'handLeft', size: 80 },
        },
        { name: '塑料袋', icon: 'plasticBag', says: '吹满气，救生圈，别笑', lies: { stands: [120, -335], size: 150 } },
      ],
    },
    {
      name: '雪山上的她',
      who: { ...she, shoes: 'none', mood: 'cold' },
      voice: 'woman',
      place: backdrop('cliff'),
      asks: '雪山零下十度，脖子里灌风',
      refuses: '雪说它不挡风',
      thanks: '滑下来了，刹车是我老公',
      things: { snowfall: picture('snow', { at: [130, 40], size: 420 }) },
      gifts: [
        { name: '浴巾', icon: 'towel', says: '围巾有了，身上还漏风', worn: { look: 'scarf', color: 'sky' } },
        {
          name: '被子',
          icon: 'quilt',
          says: '羽绒服，长款，带枕套，脚下得滑',
          worn: { look: 'shawl', color: 'blue' },
        },
        {
          name: '拖鞋',
          icon: 'slippers',
          says: '一脚一只，滑雪板，哇啊',
          worn: { shoes: 'slippers', color: 'pink' },
          insteadOf: { shoes: 'sneakers', color: 'red' },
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
      who: { ...she, mood: 'smug' },
      voice: 'woman',
      place: backdrop('restaurant', 'evening'),
      asks: '船长请吃饭，要穿拖地的礼服',
      refuses: '船长看了一眼，放下了叉子',
      thanks: '船长问我裙子哪家的，我说窗户的',
      gifts: [
        { name: '窗帘', icon: 'curtains', says: '礼服有了，房间里亮了，包呢', worn: { wear: 'evening', color: 'red' } },
        {
          name: '塑料袋',
          icon: 'plasticBag',
          says: '手包，限量，超市限量',
          worn: { icon: 'draw:plasticBag', at: 'handLeft', size: 110 },
        },
        {
          name: '牙刷',
          icon: 'icon:toothbrush',
          says: '发簪，薄荷味的，再戴块表',
          worn: { icon: 'toothbrush', at: 'head', size: 90, turn: 60 },
        },
        {
          name: '闹钟',
          icon: 'icon:alarm-clock',
          says: '名表，就是到点会叫',
          worn: { icon: 'alarm-clock', at: 'handRight', size: 100 },
        },
      ],
    },
    {
      name: '丛林里的她',
      who: { ...she, mood: 'scared' },
      voice: 'woman',
      place: backdrop('forest'),
      asks: '导游说这有蚊子，还有更大的',
      refuses: '蚊子从它旁边飞过去了',
      thanks: '大的那个是导游，他迷路了',
      gifts: [
        {
          name: '蚊帐',
          icon: onCloth(byItself({ look: 'longVeil' })),
          says: '披上，蚊子在外面骂，骂得真近',
          worn: { look: 'longVeil' },
        },
        {
          name: '拖鞋',
          icon: 'slippers',
          says: '啪，打中了，又来一群，吹走',
          worn: { icon: 'draw:slippers', at: 'handRight', size: 120 },
        },
        { name: '吹风机', icon: 'hairDryer', says: '没电，蚊子还是让了让', lies: { stands: [120, -335], size: 110 } },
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
      who: { ...she, mood: 'bored' },
      voice: 'woman',
      place: backdrop('stage'),
      asks: '歌剧四小时，最后一排，得有个望远镜',
      refuses: '看是看见了，看见前排后脑勺',
      thanks: '看清了，台上也有个披浴巾的',
      gifts: [
        {
          name: '卷纸',
          icon: 'icon:roll-of-paper',
          says: '凑到眼前，看得真远，听不清',
          worn: { icon: 'roll-of-paper', at: 'handRight', size: 100 },
        },
        {
          name: '茶杯',
          icon: 'icon:teacup-without-handle',
          says: '扣耳朵上，听见后台在吃面，腿冷',
          worn: { icon: 'teacup-without-handle', at: 'handLeft', size: 80 },
        },
        { name: '浴巾', icon: 'towel', says: '盖腿，顺便睡会儿', worn: { look: 'blanket', color: 'white' } },
        { name: '枕头', icon: 'pillow', says: '呼，好，再来一个', lies: { stands: [130, -335], size: 150 } },
      ],
    },
    {
      name: '古堡里的她',
      who: { ...she, mood: 'scared' },
      voice: 'woman',
      place: backdrop('hauntedHouse', 'night'),
      asks: '住古堡，半夜有人敲门，我也得吓他',
      refuses: '鬼说，这个不可怕',
      thanks: '鬼退房了，嫌这屋闹鬼',
      gifts: [
        {
          name: '台灯',
          icon: 'lamp',
          says: '从下巴往上照，我自己先怕了',
          worn: { icon: 'draw:lamp', at: 'handRight', size: 130 },
        },
        {
          name: '雨伞',
          icon: 'icon:umbrella',
          says: '翅膀张开，哗，爪子呢',
          worn: { icon: 'umbrella', at: 'behind', size: 260 },
        },
        {
          name: '衣架',
          icon: 'coatHanger',
          says: '挠门，吱，再给前台打个电话',
          worn: { icon: 'draw:coatHanger', at: 'handLeft', size: 110 },
        },
        { name: '电话', icon: 'icon:telephone', says: '喂，前台说他就是鬼', lies: { stands: [130, -335], size: 120 } },
      ],
    },
    {
      name: '回家的她',
      who: { ...she, mood: 'sad', slots: { wet: { look: 'wet' } } },
      voice: 'woman',
      place: backdrop('hallway', 'evening'),
      asks: '到家了，头发湿着，钥匙在箱子里',
      refuses: '门不认这个',
      thanks: '门开了，妈在里面，穿着我的睡衣',
      gifts: [
        {
          name: '托盘',
          icon: 'tray',
          says: '顶头上挡雨，叮叮当当，捅捅锁眼',
          worn: { icon: 'draw:tray', at: 'head', size: 130, dy: 10 },
        },
        {
          name: '铅笔',
          icon: 'icon:pencil',
          says: '断在里面了，更牢了，先坐会儿',
          worn: { icon: 'pencil', at: 'handLeft', size: 80 },
        },
        { name: '垃圾桶', icon: 'bin', says: '倒过来就是凳子，敲个响的', lies: { stands: [120, -335], size: 140 } },
        {
          name: '花瓶',
          icon: 'icon:vase',
          says: '咚咚咚，妈，开门',
          worn: { icon: 'vase', at: 'handRight', size: 110 },
        },
      ],
    },
  ],
  finale: {
    door: picture(backdrop('hallway')),
    sheSk: figure(
      person('woman', {
        ...she,
        mood: 'shocked',
        slots: { towel: { look: 'scarf', color: 'sky' } },
      }),
      { at: [-140, -335], scale: 0.95 },
    ),
    courierSk: figure(person('man', { wears: 'overalls', mood: 'happy' }), { at: [190, -335], scale: 0.95 }),
    bag: picture('suitcase', { stands: [60, -340], size: 130 }),
    penguin: picture('icon:penguin', { stands: [290, -340], size: 110 }),
  },
});
