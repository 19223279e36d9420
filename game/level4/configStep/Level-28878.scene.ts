// A prince of old times has come out of her wardrobe, and a eunuch is after him. Dressed as a man of today he isn't recognised; the eunuch feels the air conditioner, and stays.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

/**
 * Shorthand for hidden: true in the slots and the scene. A piece without it is visible from the
 * start, so an after_ slot that lost it would show the modern clothes at once.
 */
const hidden = true;
/**
 * The number in a slot or act name is a step id, not a place in the steps list: id 5 comes first
 * there and takes the scissors, so before_5 is the topknot and after_5 the spiky hair. Clothes,
 * hair and shoes start as none because the slots supply them. Step 1 trades one robe for two
 * pieces, hence after_1b; steps 2, 3, 6 and 7 only add something and have no before_ slot.
 * Renumbering a step means renaming its slots and acts.
 */
const prince = person('scholar', {
  wears: 'nothing',
  hair: 'none',
  shoes: 'none',
  mood: 'worried',
  slots: {
    before_1: { wear: 'emperor' },
    after_1: { wear: 'hoodie', color: 'green', hidden },
    after_1b: { wear: 'jeans', hidden },
    before_4: { shoes: 'boots' },
    after_4: { shoes: 'sneakers', color: 'red', hidden },
    before_5: { hair: 'topknot', color: 'black' },
    after_5: { hair: 'spiky', color: 'black', hidden },
    after_2: { look: 'sunglasses', hidden },
    after_3: { look: 'headphones', hidden },
    after_6: { icon: 'mobile-phone', at: 'handLeft', size: 70, hidden },
    after_7: { icon: 'bubble-tea', at: 'handRight', size: 80, hidden },
  },
  acts: {
    at_1: { motion: 'lookAround', mood: 'shocked' },
    at_3: { motion: 'dance', mood: 'joy' },
    at_win2: { motion: 'point', mood: 'smug' },
    at_win4: { motion: 'still', mood: 'shocked' },
    at_lose: { motion: 'cry', mood: 'cry' },
  },
});
/**
 * Her clap falls on the same step as the prince's dance, and at win4 both freeze in shock while
 * the eunuch rejoices.
 */
const girl = person('woman', {
  hair: 'ponytail',
  color: 'orange',
  mood: 'worried',
  acts: {
    at_3: { motion: 'clap', mood: 'happy' },
    at_win3: { motion: 'point', mood: 'happy' },
    at_win4: { motion: 'still', mood: 'shocked' },
  },
});
/**
 * The sweat in slot han shows from the start. He loses it at win3, when he feels the cool air, and
 * win4 lists it under hides as well.
 */
const eunuch = person('eunuch', {
  mood: 'angry',
  slots: { hat: { look: 'officialHat' }, han: { look: 'sweat' } },
  acts: {
    at_come: { motion: 'run', mood: 'worried' },
    at_win: { motion: 'bow', mood: 'worried' },
    at_win3: { motion: 'lookAround', mood: 'love', hides: ['han'] },
    at_win4: { motion: 'happy', mood: 'joy', hides: ['han'] },
    at_lose: { motion: 'point', mood: 'joy' },
  },
});

/**
 * The tray keys are the names that takes refers to, one item for each of the eight steps. Phone
 * and bubble tea share one 230 by 110 area, and sunglasses and headphones share one position, so
 * the item and not the place tells those steps apart. The 8 given to door, the 8 in not_8 and the
 * id of the key step belong together and must change together.
 */
export default doorScene({
  id: 28878,
  name: '柜子里的皇子',
  title: '把皇子变成现代人再开柜',
  levelType: '动脑',
  view: { at: [-20, -80], width: 750 },
  bubbles: {
    talk1: { at: [-80, 85], voice: 'man' },
    talk2: { at: [235, 85], tail: 'right', voice: 'man', mood: 'happy' },
    talk3: { at: [-255, 55], voice: 'woman' },
  },
  lines: {
    start: ['talk1', '姑娘救命，太监从柜子里追来了'],
    start2: ['talk3', '你先别说话，换身打扮'],
    not_8: ['talk3', '先别开，他还像从画里出来的'],
    win: ['talk2', '这位兄弟，看见我家殿下没'],
    win2: ['talk1', '没有，他坐地铁走了'],
    win3: ['talk2', '等下，这凉风是哪来的'],
    win4: ['talk2', '殿下不找了，奴才住这'],
    lose: ['talk2', '殿下，回去写作业'],
  },
  vain: { mainSk: { yaoshi: ['talk1', '本宫不用钥匙，都是别人开门'] } },
  tray: {
    weiyi: ['icon:t-shirt', '上衣'],
    mojing: ['icon:sunglasses', '墨镜'],
    erji: ['icon:headphone', '耳机'],
    xie: ['icon:running-shoe', '球鞋'],
    jiandao: ['icon:scissors', '剪刀'],
    shouji: ['icon:mobile-phone', '手机'],
    naicha: ['icon:bubble-tea', '奶茶'],
    yaoshi: ['icon:key', '柜门钥匙'],
  },
  room: {
    room: picture(backdrop('room'), { tint: '#e6f2ff' }),
    kongtiao: picture(drawProp('airConditioner', { on: 1 }), { at: [10, 300], size: 240 }),
    haibao: picture('poster', { at: [-270, 220], size: 130 }),
    men: door(8, 'wardrobe'),
    chuang: picture('nightstand', { stands: [80, -250], size: 120 }),
    deng: picture('lamp', { stands: [80, -140], size: 110 }),
  },
  scene: {
    nv: figure(girl, { at: [-255, -420], scale: 0.88 }),
    mainSk: figure(prince, { at: [-80, -420], scale: 0.92 }),
    guest: figure(eunuch, { at: [235, -420], scale: 0.9, hidden }),
  },
  steps: [
    {
      id: 5,
      tips: '拖动剪刀给皇子的发髻',
      says: '头发没了，母后得哭三年',
      area: [130, 80, { at: [-80, 60] }],
      takes: 'jiandao',
    },
    { id: 2, tips: '拖动墨镜给皇子的眼睛', says: '天黑了，掌灯', area: [150, 70, { at: [-80, -20] }], takes: 'mojing' },
    {
      id: 3,
      tips: '拖动耳机给皇子的耳朵',
      says: '里面藏了个戏班子',
      area: [190, 60, { at: [-80, -20] }],
      takes: 'erji',
    },
    {
      id: 1,
      tips: '拖动上衣给皇子的龙袍',
      says: '这衣裳带个兜，装玉玺吗',
      area: [150, 150, { at: [-80, -180] }],
      takes: 'weiyi',
    },
    {
      id: 4,
      tips: '拖动球鞋给皇子的脚',
      says: '这鞋会喘气，里头住人了吗',
      area: [140, 80, { at: [-80, -410] }],
      takes: 'xie',
    },
    {
      id: 6,
      tips: '拖动手机给皇子的手',
      says: '这奏折会发光，还能打地鼠',
      area: [230, 110, { at: [-80, -230] }],
      takes: 'shouji',
    },
    {
      id: 7,
      tips: '拖动奶茶给皇子的手',
      says: '茶里有算盘珠子，咬得动',
      area: [230, 110, { at: [-80, -230] }],
      takes: 'naicha',
    },
    { id: 8, tips: '最后拖动钥匙到柜子', area: DOOR, takes: 'yaoshi' },
  ],
});
