// A visitor stands speechless in a messy flat, and runs down for his
// camera. She has ten chores until he is back, and he wanted it as it was.

import { drawProp, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  button,
  collage,
  figure,
  group,
  onShelf,
  picture,
  story,
  words,
} from '../../../workshop/kit/index.ts';

const hidden = true;

/** One shirt and one pair of jeans. */
const WASHING = collage(['icon:jeans', 30, 48, 90, 20], ['icon:t-shirt', -24, 52, 100, -14], ['basin', 0, 0, 170]);

const woman = person('woman', {
  hair: 'messy',
  wears: 'pyjamas',
  color: 'pink',
  mood: 'worried',
  slots: {
    rag: { icon: 'draw:rag', at: 'handRight', size: 90, hidden },
    mop: { icon: 'draw:mop', at: 'handRight', size: 330, turn: 180, grip: [0.14, 0.86], hidden },
    bag: { icon: 'draw:rubbishBag', at: 'handRight', size: 130, hidden },
    dianhua: { icon: 'draw:phone', at: 'handRight', size: 80, hidden },
  },
  acts: {
    animation: 'idle',
    at_start3: { motion: 'scared', mood: 'scared' },
    at_call: { motion: 'phone', mood: 'happy', shows: ['dianhua'], hides: ['rag', 'mop', 'bag'] },
    at_4: { motion: 'idle', mood: 'happy', hides: ['dianhua'] },
    at_1: { motion: 'wipe', mood: 'happy', shows: ['rag'], hides: ['mop'] },
    at_5: { motion: 'idle', mood: 'shocked', hides: ['rag', 'mop'] },
    at_6: { motion: 'argue', mood: 'sad', hides: ['rag', 'mop'] },
    at_7: { motion: 'wave', mood: 'happy', hides: ['rag', 'mop'] },
    at_8: { motion: 'write', mood: 'disgusted', shows: ['mop'], hides: ['rag'] },
    at_9: { motion: 'carry', mood: 'dizzy', shows: ['bag'], hides: ['rag', 'mop'] },
    at_win: { motion: 'idle', mood: 'sick', hides: ['rag', 'mop', 'bag'] },
    at_win3: { motion: 'pray', mood: 'joy' },
  },
});
const visitor = person('man', {
  wears: 'suit',
  color: 'navy',
  mood: 'shocked',
  slots: { camera: { icon: 'camera', at: 'handLeft', size: 110, hidden } },
  acts: {
    animation: { motion: 'scared', mood: 'shocked' },
    at_start2: { motion: 'point', mood: 'joy' },
    at_win: { motion: 'idle', mood: 'sad', shows: ['camera'] },
  },
});

const WARDROBE = { stands: [270, -240], size: 200 } as const;

export default story({
  id: 28242,
  name: '她家没法下脚',
  title: '趁他回来前收拾干净',
  levelType: '动脑',
  view: { at: [0, -110], width: 740 },
  sounds: { e2: { sound: 'hammer' } },
  bubbles: {
    talkNv: { at: [0, 10], who: 'nv' },
    talkNan: { at: [215, 60], who: ['before_start3', 'after_win'], tail: 'right', mood: 'scared' },
  },
  lines: {
    lookAround: ['talkNv', '别看我，看看屋里'],
    wish_10: ['talkNv', '柜子里那味，得放它出去走走'],
    wish_9: ['talkNv', '这几袋垃圾没长腿，我有呀'],
    start: ['talkNan', '姑娘，你家我没地方下脚'],
    start2: ['talkNan', '别动，我下楼拿相机'],
    start3: ['talkNv', '完了，他要发到网上，快收拾'],
    call: ['talkNv', '师傅，我家墙哭了，您快来'],
    win: ['talkNan', '干净得能照镜子，太可惜了'],
    win2: ['talkNan', '我是来颁最乱房间奖的，一万块'],
    win3: ['talkNv', '您再下趟楼，给我五分钟'],
  },
  vain: {
    before_6: { bed: ['talkNv', '床上不乱，乱的在床底下'] },
    plant: { brought: ['talkNv', '它只想喝口水'] },
    bin: { move10: ['talkNv', '桶都嫌它臭，从窗户走吧'], brought: ['talkNv', '这个还要用，别扔'] },
    before_9: ['talkNv', '袋子沉，得我自己走一趟'],
    before_5: { lamp: ['talkNv', '灯泡没坏，是螺丝松了'] },
    loushui: { move4: ['talkNv', '墙不会打电话，得我来'], else: ['talkNv', '这得打电话叫师傅，手机在我手边'] },
    move6: { move10: ['talkNv', '别，一盆衣服都得跟着臭'] },
    stain: { move1: ['talkNv', '这摊太大，抹布得擦到明年'], brought: ['talkNv', '放这儿不就更乱了吗'] },
    nv: {
      move8: ['talkNv', '别给我，给地上那摊'],
      longClick4: 'lookAround',
      moveRole: ['talkNv', '别拖我，我又不是拖把'],
      brought: ['talkNv', '这个给我也没用，我一穷二乱'],
      else: 'lookAround',
    },
    move1: ['talkNv', '抹布就这么大，留着擦玻璃'],
    move7: ['talkNv', '水就这一壶，留给口渴的'],
    move8: ['talkNv', '拖把只管地上那摊'],
    brought: ['talkNv', '放这儿不就更乱了吗'],
  },
  steps: [
    { id: 1, tips: '拖动抹布给美女', says: ['talkNv', '窗户擦好了，原来外面是白天'] },
    { id: 2, tips: '上滑窗帘修好窗帘', says: ['talkNv', '挂上了，屋里就剩我想躺平'] },
    { id: 3, tips: '拖动垃圾到垃圾桶', says: ['talkNv', '进桶吧，住这么久也不交房租'] },
    { id: 6, tips: '下滑床底，|拖动洗衣盆给女人', says: ['talkNv', '买的时候一件，洗的时候一座山'] },
    { id: 7, tips: '拖动喷壶到盆栽', says: ['talkNv', '喝吧，你去年还是绿的'] },
    { id: 4, tips: '长按女人出现手机，|拖动手机给女人，|点击下单', says: ['talkNv', '墙修好了，师傅是踮着脚走的'] },
    { id: 5, tips: '双击打开衣柜，|拖动螺丝刀到壁灯', says: ['talkNv', '灯亮了，要不还是关上吧'] },
    { id: 8, tips: '拖动拖把到地板污渍', says: ['talkNv', '这摊奶茶，比我工龄都长'] },
    { id: 9, tips: '拖动女人到垃圾桶', says: ['talkNv', '打包好了，电梯说它坐不下'] },
    { id: 10, tips: '拖动柜子里面的臭袜子到窗户', says: ['talkNv', '直接扔进楼下垃圾车，司机都跑了'] },
  ],
  game: {
    room: picture(backdrop('room')),
    scene: group({
      window: picture('window', { at: [-95, 160], size: 210 }),
      before_1: picture('stain', { at: [-95, 165], size: 130, opacity: 170 }),
      wazi: picture('icon:socks', { at: [-95, 130], size: 90, hidden }),
      torn: picture(drawProp('curtains', { broken: 1 }), { at: [-95, 160], size: [280, 240] }),
      item2: picture(drawProp('curtains', { open: 1 }), { at: [-95, 160], size: [280, 240], hidden }),
      USlide2: area([142, 230], { at: [-165, 160] }),
      USlide22: area([142, 230], { at: [-25, 160] }),
      loushui: picture('crack', { at: [-300, 150], size: 120 }, { drops: picture('leak', { at: [0, -70], size: 70 }) }),
      lamp: picture('lampshade', { at: [110, 245], size: 90, angle: -28 }),
      after_5: group(
        {
          bulb: picture('icon:light-bulb', { at: [0, -42], size: 60, angle: 180 }),
          shade: picture('lampshade', { size: 90 }),
        },
        { at: [110, 245], hidden },
      ),
      bed: picture('bed', { stands: [-220, -270], size: 300 }),
      before_6: picture('icon:jeans', { at: [-290, -262], size: 84, angle: 70 }),
      DSlide6: area(
        [190, 110],
        { at: [-245, -260] },
        { shirt: picture('icon:t-shirt', { at: [30, 2], size: 100, angle: -14 }) },
      ),
      move6: picture(WASHING, { at: [-230, -275], size: 170, hidden }),
      doubleClick5: picture('wardrobe', WARDROBE),
      openWardrobe: picture(drawProp('wardrobe', { open: 1 }), { ...WARDROBE, hidden }),
      nan: group({ before_start3: figure(visitor, { at: [250, -400], scale: 0.85 }) }),
      plant: area(
        [90, 100],
        { at: [150, -255] },
        {
          before_7: picture(drawProp('plant', { dead: 1 }), { stands: [0, -45], size: 90 }),
          after_7: picture('plant', { stands: [0, -45], size: 90, hidden }),
        },
      ),
      bin: picture('bin', { stands: [310, -430], size: 120 }),
      stain: picture('stain', { at: [-250, -420], size: [190, 70] }),
      before_9: group({
        full: picture('rubbishBag', { stands: [222, -345], size: 84 }),
        fuller: picture('rubbishBag', { stands: [268, -365], size: 92 }),
      }),
      move3: picture('rubbish', { at: [165, -410], size: 110 }),
      worker: figure(
        person('worker', {
          view: 'back',
          slots: { chui: { icon: 'hammer', at: 'handRight', size: 100 } },
          acts: { animation: 'holdUp' },
        }),
        {
          at: [-165, -290],
          scale: [-0.88, 0.88],
          hidden,
        },
      ),
      moveRole: area(
        [170, 400],
        { at: [-20, -240] },
        {
          nv: figure(woman, { at: [0, -200], scale: 0.85 }),
          longClick4: area([170, 400], {}, { pocket: picture('phone', { at: [48, -40], size: 48, angle: -12 }) }),
        },
      ),
      move10: picture('icon:socks', { at: [245, -70], size: 90, hidden }),
      move5: picture('icon:screwdriver', { at: [300, -180], size: 90, hidden }),
      move4: picture('phone', { at: [110, -190], size: 90, hidden }),
      after_win: figure(visitor, { at: [250, -400], scale: 0.85, hidden }),
      list: onShelf({ move1: ['rag', '抹布'], move7: ['wateringCan', '喷壶'], move8: ['mop', '拖把'] }),
      order: group(
        {
          screen: picture('phone', { size: [300, 520] }),
          offer: words('补墙师傅\n半小时到', { letters: 44, color: '#ffffff' }, { at: [0, 90] }),
          click4: button('下单', [200, 90], { at: [0, -110] }),
        },
        { at: [0, -60], hidden },
      ),
    }),
  },
});
