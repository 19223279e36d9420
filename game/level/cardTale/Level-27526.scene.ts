// In eight places of her date the staff has the same moustache. It's her father, and his phone rings in the bush. The other bush rings, too.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';
import { makeOverScene, together, touched } from '../sceneScore/makeOver.scene.ts';

const hidden = true;
type Slots = NonNullable<Parameters<typeof person>[1]>['slots'];

/** Whatever he wears: the eyebrows and the moustache stay. */
const dad = (slots: Slots) =>
  person('father', {
    wears: 'suit',
    slots: { mei: { look: 'monobrow' }, hu: { look: 'moustache' }, ...slots },
    acts: {
      daiji: { motion: 'crossArms', mood: 'neutral' },
      shu: { motion: 'shake', mood: 'angry' },
      ying: { motion: 'thumbsUp', mood: 'smug' },
    },
  });
const her = person('woman', {
  hair: 'long',
  hairColor: 'black',
  wears: 'sundress',
  color: 'pink',
  slots: {
    bao: { icon: 'handbag', at: 'handLeft', size: 90 },
    dianhua: { icon: 'mobile-phone', at: 'handRight', size: 80, hidden },
  },
  acts: {
    daiji: { motion: 'idle', mood: 'happy' },
    hao: { motion: 'handsOnHips', mood: 'smug' },
    huai: { motion: 'no', mood: 'sad' },
    da: { motion: 'phone', mood: 'smug', shows: ['dianhua'] },
  },
});
const him = person('man', {
  wears: 'casual',
  color: 'sky',
  acts: {
    daiji: { motion: 'idle', mood: 'shy' },
    hao: { motion: 'jump', mood: 'joy' },
    huai: { motion: 'scared', mood: 'worried' },
  },
});
const at = (
  step: number,
  place: Parameters<typeof backdrop>[0],
  slots: Slots,
  things: Items = {},
  time: 'day' | 'evening' | 'night' = 'day',
) =>
  group(
    {
      [`di${step}`]: picture(backdrop(place, time)),
      ...things,
      [`ba${step}`]: figure(dad(slots), { at: [235, -395], scale: 0.98 }),
    },
    { hidden: step > 1 },
  );
const rustles = component('NodeAnimation', { motion: 'swing', size: 4, seconds: 0.4 });

export default makeOverScene({
  id: 27526,
  name: '约会处处是坑',
  title: '别让八个怪人拆散约会',
  loses: { at: 1 },
  levelType: '动脑',
  who: 'nv',
  speaks: 'nv_talk',
  view: { at: [0, 5], width: 740 },
  bubbles: {
    nv_talk: { at: [-215, 186], voice: 'woman' },
    nan_talk: { at: [20, 190], tail: 'right', voice: 'man' },
    ba_talk: { at: [160, 186], tail: 'right', voice: 'oldMan' },
    ma_talk: { at: [-215, 60], voice: 'oldWoman' },
  },
  vain: { bao: ['nv_talk', '约会呢，不看手机'] },
  lines: {
    '10001': ['nv_talk', '第一次约会，我爸没跟来吧'],
    '10002': ['nan_talk', '放心，就咱俩，还有司机'],
    win: ['ba_talk', '喂，我在家呢，家里蚊子真多'],
    win2: ['ma_talk', '亲家，我这有花露水'],
    win3: ['nan_talk', '妈，你也在家呀'],
    lose: ['ba_talk', '姑娘，不早了，回家吧'],
    lose2: ['nan_talk', '现在才下午两点'],
  },
  steps: [
    {
      asks: ['ba_talk', '小伙子坐后备箱，这是规定'],
      cards: {
        xigua: ['大西瓜', 'melon', '后备箱满了，他只能坐我旁边'],
        zhentou: ['枕头', 'pillow', '给你垫着，到了叫你'],
        ditu: ['地图', 'icon:world-map', '那你在后面指路吧'],
      },
    },
    {
      asks: ['ba_talk', '电影票就剩两张，一头一尾'],
      cards: {
        zhibei: ['纸杯电话', together('icon:cup-with-straw', 'icon:telephone-receiver'), '拉根线，隔二十排也能说话'],
        wangyuan: ['望远镜', 'icon:telescope', '看见你了，电影没看见'],
        yanzhao: ['眼罩', 'eyeMask', '那我睡会，散场见'],
      },
    },
    {
      asks: ['ba_talk', '今天只有大蒜，一人一头'],
      cards: {
        dasuan: ['一起吃蒜', 'icon:garlic', '一起臭，谁也不嫌谁'],
        kouzhao: ['口罩', 'faceMask', '戴上了，蒜往哪塞'],
        yagao: ['牙膏', drawProp('toothpaste', { color: 'pink' }), '配着吃，嘴里冒泡了'],
      },
    },
    {
      asks: ['ba_talk', '长椅刚刷漆，只干了一半'],
      cards: {
        baozhi: ['报纸', 'icon:newspaper', '垫上坐，还能一起看新闻'],
        juanchi: ['卷尺', 'tapeMeasure', '我坐这头，你站三米外'],
        youqi: ['油漆', 'paintBucket', '那我把另一半也刷了'],
      },
    },
    {
      asks: ['ba_talk', '划船一人一条，安全第一'],
      cards: {
        shengzi: ['绳子', 'rope', '两条绑一起，比一条还稳'],
        yugan: ['鱼竿', 'fishingRod', '你划你的，我钓我的'],
        jiusheng: ['救生圈', 'icon:ring-buoy', '你漂远点，我帮你看着'],
      },
    },
    {
      asks: ['ba_talk', '拍照站开点，中间给我留个位'],
      cards: {
        zipai: ['自拍杆', 'selfieStick', '不麻烦您，我们自己拍'],
        huapen: ['大花盆', 'plant', '放中间，看着热闹'],
        jiandao: ['剪刀', 'icon:scissors', '拍完再剪开，一人一半'],
      },
    },
    {
      asks: ['ba_talk', '公园关门了，我表上都十点了'],
      cards: {
        shoubiao: ['手表', 'icon:watch', '您这表，跟我爸的一样快'],
        huaban: ['滑板车', 'icon:kick-scooter', '糟了，我先走，你跑着'],
        shuiyi: ['睡衣', 'icon:kimono', '难怪困了，晚安'],
      },
    },
    {
      asks: ['nan_talk', '树丛里有人咳嗽，声音真熟'],
      tips: '上滑女孩的包，点击手机',
      cards: {
        shoudian: ['手电筒', 'icon:flashlight', '一照，全是蚊子'],
        penwu: ['驱蚊水', 'sprayBottle', '喷完了，他说谢谢'],
        gutou: ['肉骨头', 'icon:meat-on-bone', '狗没出来，倒听见咽口水了'],
      },
      deed: ['喂，爸，你在哪呢'],
    },
  ],
  cues: {
    ask: { nv: 'daiji', nan: 'daiji' },
    right: { nv: 'hao', nan: 'hao' },
    wrong: { nv: 'huai', nan: 'huai' },
    xigua: { ba1: 'shu' },
    zhibei: { ba2: 'shu' },
    dasuan: { ba3: 'shu' },
    baozhi: { ba4: 'shu' },
    shengzi: { ba5: 'shu' },
    zipai: { ba6: 'shu' },
    shoubiao: { ba7: 'shu' },
    '8': { lou: true },
    did8: { nv: 'da', xiang: true },
    win: { ba8: true, xiang: false },
    win2: { ma: true, nan: { x: 60 }, nv: { x: -110 } },
    win3: { nan: 'huai' },
  },
  game: {
    scene1: at(
      1,
      'street',
      { mao: { look: 'captainHat' } },
      { che: picture('taxi', { stands: [120, -300], size: 460 }) },
    ),
    scene2: at(2, 'stage', { mao: { look: 'bowHat' }, piao: { icon: 'admission-tickets', at: 'handLeft', size: 110 } }),
    scene3: at(3, 'restaurant', { mao: { look: 'chefHat' }, wei: { wear: 'apron' } }),
    scene4: at(
      4,
      'park',
      { mao: { look: 'strawHat' }, shua: { icon: 'paintbrush', at: 'handLeft', size: 90 } },
      {
        yizi: picture('bench', { stands: [-80, -330], size: 330 }),
      },
    ),
    scene5: at(5, 'lake', { mao: { look: 'captainHat' }, jiang: { icon: 'draw:paddle', at: 'handLeft', size: 200 } }),
    scene6: at(6, 'meadow', { mao: { look: 'topHat' }, xiangji: { icon: 'camera', at: 'handLeft', size: 100 } }),
    scene7: at(
      7,
      'park',
      { mao: { look: 'policeHat' } },
      { men: picture('fence', { stands: [200, -290], size: 340 }) },
      'evening',
    ),
    scene8: group(
      {
        di8: picture(backdrop('park', 'night')),
        ba8: figure(dad({ ye: { look: 'wreathHat' } }), { at: [250, -400], scale: 0.86, hidden }),
        ma: figure(
          person('mother', {
            color: 'purple',
            slots: { ye: { look: 'wreathHat' } },
            acts: { daiji: { motion: 'wave', mood: 'joy' } },
          }),
          { at: [-290, -300], scale: 0.72, hidden },
        ),
        cong1: picture('grass', { stands: [245, -420], size: 300, has: [rustles] }),
        cong2: picture('grass', { stands: [-310, -385], size: 270 }),
        xiang: picture('notes', { at: [255, -130], size: 110, hidden }),
      },
      { hidden },
    ),
    lou: picture('icon:mobile-phone', { at: [-298, -176], size: 56, angle: 10, hidden }),
    nv: figure(her, { at: [-225, -400], scale: 0.96 }),
    nan: figure(him, { at: [-20, -400], scale: 0.98 }),
  },
  boxes: {
    bao: touched([120, 120], { at: [-300, -215] }),
    dianhua: touched('icon:mobile-phone', { at: [-300, -120], size: 90, hidden }),
  },
});
