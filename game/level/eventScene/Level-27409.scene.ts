// She has cleaned the windows of a hotel at the sea, and her rope is ten pieces short. The beach lends her whatever can be tied.

import { line, rect, repeat, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

const hidden = { hidden: true } as const;

/** From below the sand's edge up to the top of the longest phone. */
const hotel = drawing(
  () =>
    rect(0, 0, 700, 1243, '#f4e3cf') +
    rect(676, 0, 24, 1243, '#dcc4a8') +
    repeat(5, row =>
      repeat(2, i =>
        [
          rect(430 + i * 122, 60 + row * 215, 92, 130, '#ffffff'),
          rect(438 + i * 122, 68 + row * 215, 76, 114, '#8fd2f2'),
          line(`${450 + i * 122},${150 + row * 215} ${490 + i * 122},${90 + row * 215}`, '#d3f0fc', 10),
        ].join(''),
      ),
    ),
  () => ({ x: 0, y: 0, width: 700, height: 1243 }),
);
const rope = drawing(
  () => rect(0, 0, 10, 420, '#c58b4b'),
  () => ({ x: 0, y: 0, width: 10, height: 420 }),
);

/** All that is seen of him before somebody lifts it. */
const fin = drawing(
  () =>
    shape('-36,30,0 -2,-46,0.3 14,-46,0.3 26,30,0', '#8b93a7') +
    line('-70,36 -46,26 -23,36 0,26 23,36 46,26 70,36', '#e6f7ff', 8),
  () => ({ x: -74, y: -50, width: 148, height: 92 }),
);

/** Its back stands up behind her. */
const lounger = drawing(
  () =>
    line('22,190 10,232', '#c98f50', 12) +
    line('178,190 190,232', '#c98f50', 12) +
    rect(22, 0, 156, 200, '#ffffff', 16) +
    repeat(3, i => rect(44 + i * 46, 0, 22, 200, '#57b8e8')) +
    rect(0, 180, 200, 26, '#c98f50', 12),
  () => ({ x: 0, y: 0, width: 200, height: 238 }),
);

const sunbather = person('beauty', {
  wears: 'tshirt',
  color: 'sky',
  shoes: 'none',
  pose: 'floor',
  slots: { glasses: { look: 'sunglasses' }, beizi: { look: 'blanket', color: 'pink' }, fadai: { look: 'bowHat' } },
});
const surfer = person('athlete', {
  shoes: 'none',
  mood: 'happy',
  slots: { banzi: { icon: 'draw:surfboard', at: 'beside', size: 330 } },
});

export default eventScene({
  id: 27409,
  name: '挂在墙上下不来',
  title: '接长绳子，放她下来',
  loses: { at: 1, seconds: 120 },
  levelType: '动脑',
  view: { at: [0, 178], width: 740 },
  bubbles: {
    nv_talk: { at: [-150, 250], voice: 'girl' },
    nv2_talk: { at: [90, -215] },
    nan_talk: { at: [225, -190], tail: 'right' },
    down_talk: { at: [-170, -190], who: 'nv_sk', voice: 'girl' },
  },
  lines: {
    start: ['nv_talk', '快挂不住了，绳子短了十截'],
    start2: ['nv_talk', '要结实的，嫩的一拽就断'],
    wish_1: ['nv2_talk', '这靠垫软是软，咋有股味'],
    wish_2: ['nan_talk', '那片小帆绕半天了，船呢'],
    wish_7: ['nv_talk', '云后面有个头，在看我笑话'],
    wish_8: ['nan_talk', '刚吃饭呢，桌底下有人夹我脚'],
    wish_9: ['nv_talk', '那棵小的，喝饱了能有多高'],
    wish_10: ['nan_talk', '我这炮装的是颜料，七个色'],
    tied_1: ['nv2_talk', '那不是靠垫，是垃圾袋'],
    tied_2: ['nan_talk', '鲨鱼呀，我刚才还朝它招手'],
    tied_6: ['nv2_talk', '她下来，我的头发散了'],
    high: ['nv_talk', '还是太高了', 1],
    shot: ['nan_talk', '打出一道彩虹，够长吧'],
    lift_xiaoshu: ['nv_talk', '先浇水，它还没我胳膊粗'],
    late: ['nv_talk', '天黑了，我在楼上过夜吧'],
    win: ['down_talk', '终于下来了，谢谢你'],
    win2: ['down_talk', '还剩二十层玻璃，一起擦呀'],
  },
  steps: [
    { id: 1, tips: '拖动女人身后的垃圾袋给女孩' },
    { id: 2, tips: '拖动鲨鱼给女孩' },
    { id: 3, tips: '拖动遮阳伞给女孩' },
    { id: 4, tips: '拖动沙滩上女人的毯子给女孩' },
    { id: 5, tips: '拖动男人的冲浪板给女孩' },
    { id: 6, tips: '拖动沙滩上女人的发带给女孩' },
    { id: 7, tips: '左滑云朵，|拖动海鸥给女孩' },
    { id: 8, tips: '右滑桌子，|拖动铲子到洞，|拖动虾给女孩' },
    { id: 9, tips: '长按打开箱子，|拖动水到树苗，|拖动大树给女孩' },
    { id: 10, tips: '长按大炮，|拖动彩虹给女孩' },
    { id: 11, trap: true, errorTips: '您已游戏失败，不能拖动树苗给女孩', says: ['nv_talk', '断了，我就说太细吧'] },
  ],
  sounds: { cannon: { sound: 'boom' } },
  vain: {
    before_1: { lajidai: ['nv2_talk', '我的靠垫，别抽走'] },
    before_2: { shayu_box: ['nan_talk', '那片帆老跟着我，也不靠岸'] },
    xiangzi_e: ['nan_talk', '箱子一晃，咕咚响'],
    before_3: { sang: ['nv_talk', '伞给我，一边下降一边防晒'] },
    before_4: { beizi: ['nv2_talk', '毯子拿去，盖着晒不匀'] },
    before_6: { toushi: ['nv2_talk', '发带也拿，你咋不拿我老公'] },
    before_5: { huaban: ['nan_talk', '板借你，反正浪没来'] },
    pipixia_box: ['nv_talk', '它夹得比我打的结还紧'],
    nv_box: {
      chanzi_s: ['nv_talk', '铲子太滑，留着刨东西吧'],
      kuangquanshui: ['nv_talk', '我不渴，谁没长大给谁喝'],
      xiaoshu: 'lift_xiaoshu',
      else: ['nv_talk', '别拽我，拽绳子'],
    },
    nv2: ['nv2_talk', '我在度假，别叫我'],
    nan: ['nan_talk', '你说她在上面看见浪没有'],
    lou: ['nv_talk', '刚擦的玻璃，别摸'],
    yunduo: ['nv_talk', '云抓不住，我试过'],
    before_8: {
      dong_box: { chanzi_s: ['nan_talk', '桌子压在洞上，铲子下不去'], else: ['nv_talk', '洞里有东西在夹'] },
    },
    desk: ['nan_talk', '桌子不能绑，我还要吃饭'],
    after_shot: { dapao_box: ['nan_talk', '就一发，彩虹都打出来了'] },
    xiaoshu: { chanzi_s: ['nv_talk', '别铲，我还指望它呢'] },
  },
  game: {
    beach: picture(backdrop('seaside')),
    lou: picture(hotel, { at: [-455, 143.5] }),
    tou: picture('seagull', { at: [300, 200], size: 104 }),
    yunduo_niao: carried('seagull', { at: [225, 185], size: 110, ...hidden }),
    yunduo: touched('icon:cloud', { at: [225, 185], size: 190 }),
    after_shot: picture('icon:cloud-with-rain', { at: [30, 170], size: 150, ...hidden }),
    caihong: carried('icon:rainbow', { at: [40, 60], size: 150, ...hidden }),
    qi: picture(fin, { at: [255, -75], size: 120, has: [component('NodeAnimation', { motion: 'float', size: 8 })] }),
    shayu_box: carried(undefined, { at: [255, -75], size: [150, 110], inHand: 'icon:shark' }),
    dapao_box: touched('cannon', { stands: [-10, -300], size: 170 }),
    huo: picture('icon:collision', { at: [62, -150], size: 90, ...hidden }),
    sang: carried('icon:umbrella-on-ground', { at: [175, -240], size: 150, reach: [84, 130] }),
    nan: figure(surfer, { at: [245, -480], scale: 0.52 }),
    huaban: carried(undefined, { at: [318, -400], size: [90, 170] }),
    tangyi: picture(lounger, { at: [95, -367], size: [165, 215] }),
    lajidai: carried('rubbishBag', { at: [16, -372], size: 116 }),
    nv2: figure(sunbather, { at: [95, -455], scale: 0.58 }),
    beizi: carried(undefined, { at: [95, -390], size: [130, 90] }),
    toushi: carried(undefined, { at: [95, -255], size: [110, 70] }),
    dong_box: picture('icon:hole', { at: [-40, -600], size: 110 }),
    pipixia_box: carried('icon:shrimp', { at: [-40, -585], size: 100, ...hidden }),
    desk: touched('table', { stands: [-40, -640], size: 170 }),
    chanzi_s: carried('shovel', { at: [-170, -590], size: 60, reach: [90, 150] }),
    xiangzi_open: picture(drawProp('carton', { open: 1 }), { stands: [215, -642], size: 128, ...hidden }),
    kuangquanshui: carried('waterBottle', { at: [215, -572], size: 50, reach: [90, 130], ...hidden }),
    xiangzi_e: touched('carton', { at: [215, -600], size: 120 }),
    dashu: carried('tree', { stands: [325, -655], size: 110, ...hidden }),
    xiaoshu: carried('icon:seedling', { at: [325, -605], size: 96 }),
    duan: picture(drawProp('icon:seedling', { broken: 1 }), { size: 84, ...hidden }),
    sengzi: picture(rope, { at: [-235, 560] }),
    nv: group(
      {
        nv_sk: figure(
          person('woman', {
            wears: 'overalls',
            hair: 'ponytail',
            color: 'orange',
            mood: 'worried',
            pose: 'hang',
            idle: 'hangs',
            acts: {
              hangs: { motion: 'dangle', pose: 'hang' },
              falls: { motion: 'scared', pose: 'floor', mood: 'dizzy' },
              stands: { motion: 'wave', pose: 'stand', mood: 'joy' },
            },
          }),
          { scale: 0.52 },
        ),
        nv_box: area([240, 870], { at: [0, 440] }), // with the whole rope above her
      },
      { at: [-235, 55] },
    ),
  },
});
