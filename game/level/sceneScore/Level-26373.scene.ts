// Her blind date is early, and she has just got up. She makes herself
// over, and white with flour she looks like one of his colleagues.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, component, figure, group, picture, portrait } from '../../../workshop/kit/index.ts';
import { carried, makeOverScene, onFigures, painted, SWINGING_ROPE, touched } from './makeOver.scene.ts';

/**
 * Shorthand for things that start out of sight. Each waits for something to show it: door and zao
 * for a cue, sheng for the skipping rope at work, flour_box and fen for step five, flourDoor and
 * flour for the opened cupboard.
 */
const hidden = true;
/**
 * One value serves his skin, her did5 paint and the body that the deed of step five brings. The
 * winning line says that the two are equally white, so a new shade belongs here and not in one of
 * the three places.
 */
const FLOUR = '#f7f4ee';
/** A day at the beach, without a hat. */
const BURNT = '#ff9c90';
/**
 * The keys are the cards of step four and the values the build each of them gives her, so the
 * builds must agree with the body entries there: tiaosheng slim, yaling muscular, shengzi normal.
 * The paints of step five are made for these figures, because by then her shape depends on the
 * card that was chosen.
 */
const FIGURES = { tiaosheng: 'slim', yaling: 'muscular', shengzi: 'normal' } as const;

/**
 * She wears nothing and has no hair of her own, because body, clothes, hair and flaws are slots
 * that the steps can take away by name: tou_shulan and shui in step one, qingtai in two,
 * timaowangsheng in three, ti and yifu in four. Renaming a slot means renaming it in those hides.
 * The acts tiaosheng and fengtong are played by the level class while a tool is at work, which
 * then returns her to daiji; the others are started by cues. The three paint colours repeat the
 * skins of the cards in step five.
 */
const her = person('woman', {
  wears: 'nothing',
  hair: 'none',
  shoes: 'slippers',
  slots: {
    ti: { body: 'plump', skin: BURNT },
    yifu: { wear: 'pyjamas', color: 'pink', build: 'plump' },
    tou_shulan: { hair: 'tangled', color: 'brown' },
    shui: { look: 'wet' },
    qingtai: { icon: 'draw:stink', at: 'behind', size: 330, dy: -150 },
    timaowangsheng: { look: 'armHair' },
    ...onFigures(FIGURES, {
      heini: painted('#77717f'),
      huangshuang: painted('#f6cb3c'),
      lvcha: painted('#8fc46b'),
      did5: painted(FLOUR),
    }),
  },
  acts: {
    daiji: { motion: 'idle', mood: 'worried' },
    huang: { motion: 'scared', mood: 'scared' },
    fengtong: { motion: 'shake', mood: 'dizzy' },
    tiaosheng: { motion: 'jump', mood: 'joy' },
    sha: { motion: 'idle', mood: 'shocked' },
    fei: { motion: 'faint', mood: 'dizzy' },
  },
});
/** He is as white as she will be. */
const him = person('man', {
  skin: FLOUR,
  wears: 'overalls',
  color: 'cream',
  hairColor: 'white',
  slots: { hua: { icon: 'bouquet', at: 'handRight', size: 110 } },
  acts: {
    animation2: { motion: 'scared', mood: 'shocked' },
    animation3: { motion: 'happy', mood: 'love' },
    hua: { motion: 'faint', mood: 'dizzy' },
  },
});

/**
 * The closed chugui and the open flourDoor share this place, so the cupboard doesn't jump when one
 * is swapped for the other. The powder, the touch area and the flour sack have their own positions
 * at the same x of 250 and must move along with it.
 */
const CUPBOARD = { stands: [250, -318], size: 270 } as const;

/**
 * The steps run in order, and the level class counts on the flour belonging to step five. A step's
 * hides take the flaw away, so a card that doesn't cure it brings it back as a drawing of its own:
 * the sponge returns armHair, the tape brings nothing. In the cards of step four the body must
 * stay second, as step five removes it under names such as tiaosheng_2. The open door lands
 * exactly on the closed one: -330 - 48 = -378. Both endings send the chair from the door's x of
 * -215 to -965, far outside a view 700 wide.
 */
export default makeOverScene({
  id: 26373,
  name: '他在门口等着呢',
  title: '开门前帮她变美',
  TimerNum: 150,
  levelType: '变美',
  who: 'nv',
  speaks: '',
  view: { at: [-20, 20], width: 700 },
  bubbles: {},
  teller: { 她: 'woman', 他: 'man' },
  messageAt: [0, 300],
  vain: { men: ['', '他：不急，我刚下班，身上还有灰'] },
  lines: {
    '10001': ['', '他：你好，我是来相亲的，早到两天'],
    '10002': ['', '她：完了，我刚起床，三天前起的'],
    win: ['', '他：你也这么白，咱俩是同行呀'],
    win2: ['', '他：我在面粉厂，你哪个车间的'],
    lose: ['', '他：对不起，走错门了，哎哟'],
    lose2: ['', '他：谁把肥皂放门口的'],
  },
  steps: [
    {
      asks: '她：先弄头，刚冲过，水还滴答呢',
      hides: ['tou_shulan', 'shui'],
      cards: {
        chuifeng: ['吹风机', 'hairDryer', '她：风太大，人差点也吹走', { hair: 'wavy', color: 'brown' }],
        juanfa: ['卷发棒', 'curlingIron', '她：沾水漏电了，炸成扫把了', { hair: 'spiky', color: 'black' }],
        ganmian: [
          '擀面杖',
          'rollingPin',
          '她：头发擀平了，包鼓起来了',
          [{ hair: 'slick', color: 'brown' }, { look: 'bandage' }],
        ],
      },
    },
    {
      asks: '她：昨晚的臭豆腐还没散，盖不住',
      hides: ['qingtai'],
      cards: {
        feizao: ['肥皂', 'icon:soap', '她：搓了三遍，肥皂都熏瘦了'],
        xiangshui: [
          '香水',
          'perfume',
          '她：又香又臭，苍蝇带着全家来了',
          [
            { icon: 'fly', at: 'head', size: 70, dx: 70, dy: -20 },
            { icon: 'fly', at: 'head', size: 62, dx: -80, dy: 0 },
            { icon: 'fly', at: 'head', size: 44, dx: 112, dy: 50 },
            { icon: 'fly', at: 'head', size: 44, dx: -112, dy: 66 },
          ],
        ],
        moyu: ['墨鱼汁', 'icon:squid', '她：臭味没了，我也快看不见了', { look: 'inkSpots' }],
      },
    },
    {
      asks: '她：胳膊上的毛，越洗越亮',
      hides: ['timaowangsheng'],
      cards: {
        jiaodai: ['胶带', 'tape', '她：撕下来的毛，能织双手套'],
        xiangpi: ['海绵', 'icon:sponge', '她：擦了半天，只擦掉一颗痣', { look: 'armHair' }],
        hufa: ['护发素', 'pumpBottle', '她：顺滑了，风一吹还会飘', [{ look: 'armHair' }, { look: 'legHair' }]],
      },
    },
    {
      asks: '她：裤腰要崩，袖子也紧，还喘不上气',
      hides: ['ti', 'yifu'],
      cards: {
        tiaosheng: [
          '跳绳',
          'skippingRope',
          '她：跳了五百个，楼下来敲门了',
          [
            { wear: 'modern', color: 'red', build: 'slim' },
            { body: 'slim', skin: BURNT },
          ],
        ],
        yaling: [
          '哑铃',
          'dumbbell',
          '她：练大了，门都得侧着进',
          [
            { wear: 'tshirt', color: 'red', build: 'muscular' },
            { body: 'muscular', skin: BURNT },
            { wear: 'shorts', build: 'muscular' },
          ],
        ],
        shengzi: [
          '绳子',
          'rope',
          '她：勒紧点，等下，我成粽子了',
          [{ wear: 'pyjamas', color: 'green' }, { body: 'normal', skin: BURNT }, { look: 'rope' }],
        ],
      },
    },
    {
      asks: '她：我红得像虾，他咋白得直掉粉',
      tips: '右滑橱柜门，|拖动面粉给她',
      hides: ['ti', 'tiaosheng_2', 'yaling_2', 'shengzi_2'],
      cards: {
        heini: [
          '美白泥',
          drawProp('creamJar', { color: 'black' }),
          '她：说洗掉就白了，它洗不掉',
          { body: 'normal', skin: '#77717f' },
        ],
        huangshuang: [
          '美白霜',
          drawProp('creamJar', { color: 'yellow' }),
          '她：白没见着，光剩蛋黄了',
          { body: 'normal', skin: '#f6cb3c' },
        ],
        lvcha: [
          '美白茶',
          'icon:teacup-without-handle',
          '她：虾是不像了，像根黄瓜',
          { body: 'normal', skin: '#8fc46b' },
        ],
      },
      deed: ['她：白了白了，别打喷嚏', { body: 'normal', skin: FLOUR }],
    },
  ],
  comes: { '10002': { nv: -700 } },
  cues: {
    '10002': { nv: 'huang' },
    '1': { nv: 'daiji' },
    did5: { nv: 'daiji' },
    win: { men: false, maoyan: false, door: true, yizi: { x: -965 }, nan: 'animation3' },
    win2: { nv: 'sha' },
    lose: { men: false, maoyan: false, door: true, yizi: { x: -965 }, nan: 'animation2' },
    lose2: { zao: true, nan: { x: 70, does: 'hua' }, nv: { x: 300, y: -590, does: 'fei' } },
  },
  game: {
    room: picture(backdrop('room')),
    men: picture('door', { stands: [-215, -378], scale: 1.22 }),
    maoyan: picture(portrait(him), { at: [-215, 50], size: 140 }),
    door: group(
      {
        kai: picture(drawProp('door', { open: 1, beyond: '#cfe3f2' }), { stands: [0, -48], scale: 1.22 }),
        nan: figure(him, { at: [0, -20], scale: 0.86 }),
      },
      { at: [-215, -330], hidden },
    ),
    yizi: picture('chair', { stands: [-215, -410], size: 150 }),
    zao: picture('icon:soap', { at: [-150, -375], size: 74, hidden }),
    hua: picture('icon:framed-picture', { at: [270, 60], size: 140 }),
    chugui: picture('cupboard', CUPBOARD),
    flourDoor: picture(drawProp('cupboard', { open: 1, inside: ['bowl', 'cup', 'pot'] }), { ...CUPBOARD, hidden }),
    fen: picture('puff', {
      at: [250, -300],
      size: 110,
      hidden,
      has: [component('NodeAnimation', { motion: 'beat', size: 8, seconds: 1 })],
    }),
    sheng: picture(SWINGING_ROPE, { at: [80, -150], size: [330, 560], hidden }),
    nv: figure(her, { at: [80, -395], scale: 1.08 }),
  },
  boxes: {
    flour_box: touched([230, 170], { at: [250, -235], hidden }),
    flour: carried('sack', { at: [250, -240], size: 116, hidden }),
  },
});
