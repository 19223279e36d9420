// The newly-weds' room before the photo, and thirteen things are out
// of place. So are the newly-weds: they live across the landing.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, collage, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

const hidden = { hidden: true } as const;
/** Those of two people, who stand so near that they meet. */
const HANDS = 'icon:handshake';
const FEET = { at: [0, -210], scale: 0.8 } as const;
const body = (x: number) => ({ at: [x, -110], size: [150, 410] }) as const;

const bride = person('bride', {
  slots: {
    face: { face: 'hungry' },
    face2: { face: 'joy', ...hidden },
    powder: { look: 'makeup', ...hidden },
    lips: { look: 'lipstick', ...hidden },
    leg: { icon: 'poultry-leg', at: 'handRight', size: 96 },
    shoes: { shoes: 'none', color: 'white' },
    heel: { icon: 'high-heeled-shoe', at: 'feet', size: 44, dx: 26 },
    heels: { shoes: 'heels', color: 'red', ...hidden },
    packet: { icon: 'red-envelope', at: 'handLeft', size: 70, ...hidden },
  },
});
const groom = person('groom', {
  slots: {
    face: { face: 'bored' },
    face2: { face: 'happy', ...hidden },
    phone: { icon: 'draw:phone', at: 'handLeft', size: 70 },
  },
  acts: { at_win2: { motion: 'still', mood: 'shocked', hides: ['face2'] } },
});
const bridesmaid = person('woman', {
  hair: 'ponytail',
  color: 'pink',
  mood: 'smug',
  slots: { seat: { look: 'stool', ...hidden } },
  acts: { sits: { motion: 'idle', pose: 'sit', mood: 'happy', shows: ['seat'] } },
});
const groomsman = person('man', {
  wears: 'suit',
  color: 'navy',
  hair: 'messy',
  mood: 'happy',
  slots: { tie: { icon: 'necktie', at: 'head', size: 90, ...hidden } },
});

export default eventScene({
  id: 23497,
  name: '婚房全乱套了',
  title: '收拾好婚房拍照',
  TimerNum: 150,
  levelType: '找茬',
  view: { at: [0, -10], width: 740 },
  photo: true,
  bubbles: {
    bridesmaid_talk: { at: [20, 115], voice: 'girl' },
    bridegroom_talk: { at: [-130, 115], who: 'groom' },
    bride_talk: { at: [140, 115], tail: 'right' },
    groomsman_talk: { at: [-250, 115] },
    relative_talk: { at: [265, -350], tail: 'right' },
    owner_talk: { at: [110, -290] },
  },
  lines: {
    bedHasOne: ['bride_talk', '床上压过了，我还没有呢'],
    packets: ['relative_talk', '红包就俩，新娘一个，床一个'],
    start: ['relative_talk', '拍照了，屋里咋乱成这样'],
    not_3: ['bridesmaid_talk', '等下，我还挽着新郎呢'],
    not_8: ['groomsman_talk', '等下，我手还没松开'],
    not_6: ['groomsman_talk', '她这只手，我还牵着呢'],
    '15': ['bride_talk', '红包收好，回头全买鸡腿'],
    wish_4: ['relative_talk', '墙上那俩，我咋不认识'],
    wish_11: ['relative_talk', '这俩娃满手东西，还问我找谁'],
    wish_12: ['groomsman_talk', '阿姨一直捂着兜，里面烫吗'],
    wish_13: ['groomsman_talk', '新娘咋一脚高一脚低'],
    win: ['owner_talk', '你们谁呀，我就下楼买个菜'],
    win2: ['bridegroom_talk', '坏了，我家在对门'],
  },
  steps: [
    { id: 1, tips: '右滑新郎的头', says: ['bridegroom_talk', '不打了，反正也要输了'] },
    { id: 2, tips: '点击伴娘挽着新郎的手', says: ['bridesmaid_talk', '挽习惯了，刚才彩排的是我'] },
    {
      id: 3,
      tips: '拖动伴娘到新娘右边',
      says: [
        ['bridesmaid_talk', '行，我坐边上'],
        ['bridesmaid_talk', '坐着好，离红包近'],
      ],
    },
    { id: 4, tips: '上滑台灯，|拖动结婚照到墙上的旧照片', says: ['bridegroom_talk', '墙上原来这俩是谁呀'] },
    { id: 5, tips: '点击新娘和伴郎牵着的手', says: ['groomsman_talk', '我说这手咋这么滑，全是鸡油'] },
    { id: 6, tips: '右滑新郎的左手，牵新娘', says: ['bride_talk', '手上全是鸡腿油，别嫌弃'] },
    { id: 8, tips: '拖动伴郎到新郎左边', says: ['groomsman_talk', '站哪都行，别挡我吃饭'] },
    { id: 9, tips: '拖动伴娘包里的化妆品给新娘', says: ['bride_talk', '多来点，脸上也有油'] },
    { id: 10, tips: '左滑新娘的脸', says: ['bride_talk', '啃完了，快拍，趁我还没饿'] },
    { id: 11, tips: '点击小客人手里的奶瓶、鸭子和积木', says: ['relative_talk', '奶瓶先收着，明年再来'] },
    { id: 12, tips: '上滑阿姨的口袋，|拖动红包给新娘或放床上', says: ['relative_talk', '包了二百，饭还没吃呢'] },
    { id: 13, tips: '拖动红鞋给新娘', says: ['relative_talk', '鞋都跑丢了，跑啥呀'] },
    { id: 14, tips: '拖动墙上的红包给新娘或放床上', says: ['relative_talk', '压床的压床，压岁的压岁'] },
  ],
  vain: {
    redPacket1: 'packets',
    redPacket2: 'packets',
    before_4: { old_photo: ['bridegroom_talk', '这照片咋不像我俩'] },
    new_photo_there: ['bride_talk', '你修图咋只修你自己'],
    ke1: ['relative_talk', '她不叫我阿姨，叫我客人'],
    ke2: ['relative_talk', '他说爷爷买菜去了，谁爷爷呀'],
    tuoxie: ['bridegroom_talk', '这拖鞋谁的，我脚没这么小'],
    laohua: ['bride_talk', '老花镜？咱家谁老花了'],
    before_1: { groom: ['bridegroom_talk', '别碰，要输了'] },
    groom: ['bridegroom_talk', '我笑半天了，拍了没'],
    bride: {
      redPacket1: ['bride_talk', '我收过一个了，床还空着'],
      redPacket2: ['bride_talk', '我收过一个了，床还空着'],
    },
    after_start: { bride: ['bride_talk', '我饿，我五点就起来了'] },
    relative: ['relative_talk', '收拾屋里，别收拾我'],
    before_5: { groomsman: ['groomsman_talk', '我就扶一下，没别的意思'] },
    groomsman: ['groomsman_talk', '看，两只手都在这，谁也没牵'],
    chuang: {
      redPacket1: 'bedHasOne',
      redPacket2: 'bedHasOne',
      else: ['relative_talk', '床上压一个红包就够'],
    },
    bridesmaid: ['bridesmaid_talk', '我是伴娘，伴着呢'],
  },
  game: {
    room: picture(backdrop('weddingRoom')),
    old_photo: picture(drawProp('photo', { people: ['#d5d3df', '#c4c1d0'], high: 160 }), { at: [275, 120], size: 130 }),
    new_photo_there: picture(drawProp('photo', { people: ['#6b4a2f', '#3b3145'], high: 160 }), {
      at: [275, 120],
      size: 140,
      hidden: true,
    }),
    new_photo: carried(drawProp('photo', { people: ['#6b4a2f', '#3b3145'], high: 160 }), {
      at: [-315, -20],
      size: 124,
      hidden: true,
    }),
    deng: touched('lamp', { stands: [-318, -112], size: [110, 180] }),
    laohua: picture('icon:glasses', { at: [-262, -102], size: 66 }),
    redPacket1: carried('icon:red-envelope', { at: [-150, 200], size: 84 }),
    people: group({
      groom: group(
        {
          groom_sk: figure(groom, FEET),
          g_head_box: touched([130, 130], { at: [0, 125] }),
          hand_box: touched([70, 110], { at: [50, -60] }),
        },
        body(-150),
      ),
      bride: group(
        {
          bride_sk: figure(bride, FEET),
          b_head: area([130, 130], { at: [0, 120] }),
          foot: area([140, 80], { at: [0, -190] }),
          b_face_box: touched([130, 130], { at: [0, 120] }),
          b_hand_box: touched([70, 110], { at: [-50, -60] }),
        },
        body(150),
      ),
      bridesmaid: group(
        {
          move: area([0, 0]),
          bm_sk: figure(bridesmaid, FEET),
          bm_bag_box: carried('makeup', { at: [62, -48], size: 74 }),
          bm_bag: picture('icon:handbag', { at: [62, -95], size: 92 }),
        },
        body(0),
      ),
      bm_hand: picture(HANDS, { at: [-75, -128], size: 56 }),
      bm_hand_box: touched([90, 90], { at: [-75, -128] }),
    }),
    heart: picture(collage([HANDS, 0, 0, 56], ['hearts', 0, 48, 60]), { at: [28, -104], hidden: true }),
    bm_place: area([110, 400], { at: [300, -110] }),
    gm_place: area([130, 400], { at: [-300, -110] }),
    groomsman: group({ move: area([0, 0]), gm_sk: figure(groomsman, FEET) }, body(290)),
    gm_hand: picture(HANDS, { at: [216, -128], size: 56 }),
    gm_hand_box: touched([80, 90], { at: [216, -128] }),
    owner: figure(
      person('oldMan', { mood: 'shocked', slots: { bag: { icon: 'shopping-bags', at: 'handLeft', size: 120 } } }),
      {
        at: [560, -600],
        scale: 0.68,
      },
    ),
    ke1: figure(
      person('girl', {
        mood: 'happy',
        slots: {
          bottle: { icon: 'baby-bottle', at: 'handLeft', size: 120 },
          duck: { icon: 'duck', at: 'handRight', size: 120 },
        },
      }),
      { at: [-290, -655], scale: 0.66 },
    ),
    ke2: figure(
      person('boy', {
        color: 'orange',
        mood: 'happy',
        slots: { blocks: { icon: drawProp('blocks'), at: 'handRight', size: 130 } },
      }),
      { at: [-140, -655], scale: 0.66 },
    ),
    hn1_box: touched([84, 84], { at: [-333, -564] }),
    hn2: touched([84, 84], { at: [-247, -564] }),
    hn3: touched([90, 84], { at: [-95, -564] }),
    shoe: carried('icon:high-heeled-shoe', { at: [75, -502], size: 92 }),
    chuang: picture('bed', { stands: [65, -660], size: 235 }),
    xi: picture('icon:red-envelope', { at: [65, -598], size: 60, angle: 10, hidden: true }),
    tuoxie: picture('slippers', { at: [-40, -470], size: 84 }),
    relative: figure(person('oldWoman', { color: 'red', mood: 'worried' }), { at: [268, -655], scale: 0.66 }),
    peek: picture('icon:red-envelope', { at: [295, -534], size: 46, angle: 14 }),
    koudai: touched([130, 120], { at: [280, -520] }),
    redPacket2: carried('icon:red-envelope', { at: [180, -560], size: 84, hidden: true }),
  },
});
