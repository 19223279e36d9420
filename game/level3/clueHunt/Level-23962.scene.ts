// Somebody knocks three times at the landlord's door, every night. His
// dead tenant wants her deposit back, and has hired a killer for it.

import { animal, drawProp, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  cover,
  figure,
  fullLength,
  group,
  picture,
  portrait,
  window,
} from '../../../workshop/kit/index.ts';
import { clue, clueHunt, written } from './clueHunt.scene.ts';

/**
 * One definition serves three places in scene 2: the figure `seen` in the `onScreen` window, the
 * portrait of the `face` clue, and `evil`, the large figure that leaps out before either of them
 * is shown. A change of look here therefore keeps all three the same person. `evil` starts with
 * `come`, so that name must match in both places.
 */
const tenant = person('ghost', { mood: 'sad', acts: { come: { motion: 'appear', mood: 'smug' } } });
/**
 * Shared by `landlord1`, `landlord4` and `payer`. In the last scene `payer` starts with `pays`
 * while `landlord4` names no starting act, and both are mirrored by the scale [-1, 1]. They stand
 * 70 units apart, at x 170 and 240, so the level hides `landlord4` once the group with `payer` is
 * up; otherwise he would stand there twice.
 */
const landlord = person('oldMan', {
  mood: 'scared',
  acts: { animation: { motion: 'scared', mood: 'scared' }, pays: { motion: 'give', mood: 'shy' } },
});
/** His eyes are used to the dark. */
const killer = person('thief', {
  mood: 'evil',
  acts: {
    animation: { motion: 'haunt', mood: 'evil' },
    at_blinks: { motion: 'coverEyes', mood: 'worried' },
  },
});
/**
 * The same kind of person as `killer`, but kept apart because `animation` means something else
 * here: holding out a hand instead of haunting. He stands in the `kill` group, which is shown
 * while `killer` is still fading out, so for half a second both are on stage.
 */
const collector = person('thief', { acts: { animation: { motion: 'give', mood: 'smug' } } });
/**
 * Used twice in the last scene: as the whole figure `cat4`, and as the portrait of the `cat` clue,
 * which is marked `unseen` and tied to it by `of`. Both have x -270, and the clue lies 65 units
 * above the figure's own position, so they have to be moved together.
 */
const cat = animal('cat', { color: 'black', mood: 'bored' });
/**
 * The closed and the open door both stand here at scale 1.06, so swapping one for the other on the
 * third knock does not make the door jump. The note at [0, -176] and the knock mark at [0, 0] have
 * coordinates of their own and do not follow a change made here.
 */
const DOOR = [3, -227] as const;
/**
 * Four kinds of television share this spot and the scale 1.25: the dark one, the three noise
 * pictures, and the one that stays lit. What belongs to the screen is placed by hand around the
 * same x of 60: the window at y -66, the `face` clue at -70, both tap areas at -80. Moving the set
 * means moving those too, or taps land beside the screen.
 */
const TV = [60, -218] as const;
/**
 * The shut desk and the one with its drawer open stand here at scale 1.15, so the drawer seems to
 * open in place. The drop area `tableiou` at [-12, -270] and the `iou` clue at [-12, -255] are set
 * over the drawer by hand, and the key at [-130, -150] has its own place as well. They all need
 * adjusting if the desk moves.
 */
const TABLE = [-150, -394] as const;

/** The picture on the screen when nobody is there. */
const noise = (snow: number) => picture(drawProp('television', { snow }), { stands: TV, scale: 1.25, hidden: true });

/**
 * The level class reaches these pictures by name, so a renamed key must change there too. A gated
 * clue starts hidden and is shown together with the picture that explains it: `note` with the open
 * door, `face` with `onScreen`, `iou` with the drawer, `contract` with the open chest, `stranger`
 * with `lurker`. Scene 4 has seven clues, and `stranger` waits until the count is exactly six,
 * which the other six just supply; take one away and he never appears. In scene 2 two equal tap
 * areas cover the screen, the second hidden, so the first tap ends the noise and the next brings
 * the tenant.
 */
export default clueHunt({
  id: 23962,
  name: '敲三下再开门',
  levelType: '找茬',
  PassText: '「押金退了，\n您可别再敲门了」',
  view: { at: [0, -60], width: 700 },
  TimerNum: 300,
  teller: 'oldMan',
  bubbles: {
    talkKiller: { at: [-60, 150], who: 'killer', mood: 'sad' },
  },
  lines: {
    blinks: ['talkKiller', '能把灯关了吗'],
  },
  vain: {
    blueboxclick: { blueboxkey: ['', '箱子没上锁，桌子的抽屉才上了锁'] },
    tableiou: ['', '抽屉锁着，钥匙就在桌上'],
  },
  sounds: { door: { sound: 'knock' } },
  scenes: {
    1: {
      title: '看看门外是谁',
      opens: ['每晚十二点，有人敲三下门\n房东大叔三天没敢睡', 3.5],
      picture: {
        hall: picture(backdrop('hallway', 'night')),
        outdoor_open: picture(drawProp('door', { open: 1, beyond: '#2a2140' }), {
          stands: DOOR,
          scale: 1.06,
          hidden: true,
        }),
        landlord1: figure(landlord, { at: [255, -420], scale: 0.95 }),
      },
      clues: {
        note: clue(
          'icon:page-facing-up',
          { at: [0, -176], size: 96, hidden: true },
          '字条',
          '门外没人，只有张字条：明晚还来',
          '敲三下门，再|点击字条',
        ),
        shoes: clue(
          'slippers',
          { at: [-262, -285], size: 110 },
          '拖鞋',
          '门口多了双拖鞋，底一点灰都没有',
          '点击门左边的拖鞋',
        ),
        bat: clue(
          'rollingPin',
          { at: [150, -400], angle: 40, size: 110 },
          '擀面杖',
          '大叔拿它防身，昨天还擀饺子呢',
          '点击大叔脚边的擀面杖',
        ),
        charms: clue(
          'talisman',
          { at: [-250, 40], size: 80 },
          '符',
          '这道符九块九包邮，用的是打印机',
          '点击左边墙上的符',
        ),
      },
      above: {
        outdoor_close: picture('door', { stands: DOOR, scale: 1.06 }),
        clickdoor: picture('speedLines', { at: [0, 0], size: 130, hidden: true }),
      },
    },
    2: {
      title: '查查大叔的客厅',
      opens: ['大叔说他这辈子没亏待过人\n电视突然自己开了', 3.5],
      picture: {
        living: picture(backdrop('livingRoom', 'night', ['sofa'])),
        tvOff: picture('television', { stands: TV, scale: 1.25 }),
        tvevil: picture(drawProp('television'), {
          stands: TV,
          scale: 1.25,
          hidden: true,
        }),
        onScreen: window(
          [384, 208],
          { seen: figure(tenant, { at: [0, -370], scale: 0.88 }) },
          { at: [60, -66], hidden: true },
        ),
      },
      clues: {
        rent: clue(
          'banknotes',
          { at: [-280, -300], size: 100 },
          '房租',
          '一张床租给四个人，每人睡六小时',
          '点击左边的钱',
        ),
        bulb: clue('icon:light-bulb', { at: [120, -404], size: 90 }, '灯泡', '灯泡是从楼道里拧来的', '点击地上的灯泡'),
        keys: clue(
          'icon:key',
          { at: [280, -360], angle: 20, size: 90, tint: '#b0765c' },
          '钥匙',
          '每间房一把钥匙，404这把生锈了',
          '点击右下角的钥匙',
        ),
        ad: clue(
          'icon:newspaper',
          { at: [-140, -404], angle: -10, size: 110 },
          '广告',
          '广告上写着：404安静，没有邻居敢吵',
          '点击地上的报纸',
        ),
        face: clue(
          portrait(tenant),
          { at: [60, -70], size: 180, unseen: true, hidden: true },
          '房客',
          '电视里的姑娘说，她是404的老房客',
          '点击两次电视，再|点击电视里的人',
        ),
      },
      above: {
        tvnoise1: noise(1),
        tvnoise2: noise(2),
        tvnoise3: noise(3),
        evil: figure(tenant, { at: [60, -420], scale: 1.3, starts: 'come', hidden: true }),
        tvnoiseclick: area([260, 200], { at: [60, -80] }),
        tvpanelclick: area([260, 200], { at: [60, -80], hidden: true }),
      },
    },
    3: {
      title: '翻翻404的东西',
      opens: ['404锁了三年\n她的东西一件没动', 3],
      picture: {
        room404: picture(backdrop('bedroom', 'creepy')),
        desk404: picture('desk', { stands: TABLE, scale: 1.15 }),
        drawer404: picture(drawProp('desk', { open: 1 }), { stands: TABLE, scale: 1.15, hidden: true }),
        blueboxopen: picture(drawProp('chest', { open: 1, inside: ['icon:scroll'], color: 'blue' }), {
          stands: [220, -400],
          hidden: true,
        }),
      },
      clues: {
        mug: clue('cupNoodles', { stands: [-280, -188], size: 84 }, '泡面', '泡面泡了三年，有点坨', '点击桌上的泡面'),
        alarm: clue(
          'icon:alarm-clock',
          { at: [255, -120], size: 84 },
          '闹钟',
          '闹钟停了三年，敲门的倒是很准时',
          '点击床头的闹钟',
        ),
        dust: clue(
          'icon:spider-web',
          { at: [-290, 300], size: 120 },
          '蜘蛛网',
          '蜘蛛在这交了三年房租，比谁都准时',
          '点击左边墙上的小蜘蛛网',
        ),
        contract: clue(
          'icon:scroll',
          { at: [220, -285], size: 84, unseen: true, hidden: true },
          '合同',
          '合同写着：人走了，押金就退',
          '点击蓝箱子，再|点击箱子里的合同',
        ),
        diary: clue(
          'icon:notebook',
          { at: [-170, -400], angle: -12, size: 96 },
          '日记',
          '日记最后一页：人走了，押金没退',
          '点击地上的日记',
        ),
        iou: clue(
          'icon:page-with-curl',
          { at: [-12, -255], size: 96, hidden: true },
          '欠条',
          '欠条是房东写的，欠的是她',
          '拖动钥匙到桌子抽屉，|点击欠条，|看完再点一下',
          written('今欠房客\n押金八百元\n房东 王大富'),
        ),
      },
      above: {
        blueboxclose: picture(drawProp('chest', { color: 'blue' }), { stands: [220, -400] }),
        blueboxclick: area([190, 150], { at: [220, -330] }),
        tableiou: area([160, 150], { at: [-12, -270] }),
        blueboxkey: picture('icon:old-key', { at: [-130, -150], angle: 30, size: 90 }),
      },
    },
    4: {
      title: '摸黑找到真相',
      opens: ['咚，咚，咚\n灯也灭了', 3],
      picture: {
        dark: picture(backdrop('livingRoom', 'creepy', ['lamp'])),
        cat4: figure(cat, { at: [-270, -440], scale: 0.5 }),
        landlord4: figure(landlord, { at: [240, -420], scale: [-1, 1] }),
        blackroomlight: picture('glow', { at: [-190, -80], size: 520, hidden: true }),
        lurker: picture(fullLength(killer), { at: [-170, -107], size: 204, tint: '#130e22', hidden: true }),
      },
      clues: {
        purse: clue(
          'wallet',
          { at: [170, -235], size: 90 },
          '钱包',
          '大叔吓得举起双手，钱包还贴着腰',
          '点击大叔的钱包',
        ),
        candle: clue(
          'icon:candle',
          { at: [-300, -200], size: 84 },
          '蜡烛',
          '灯灭了正好，大叔说蜡烛比电便宜',
          '点击左边的蜡烛',
        ),
        pig: clue(
          'piggyBank',
          { stands: [40, -440], size: 110 },
          '存钱罐',
          '存钱罐里八百块，一分没少',
          '点击地上的存钱罐',
        ),
        calendar: clue(
          'icon:tear-off-calendar',
          { at: [10, 60], size: 96 },
          '日历',
          '今天是中元节，适合还钱',
          '点击墙上的日历',
        ),
        hair: clue(
          drawProp('wig', { color: 'black' }),
          { at: [-60, -330], size: 120 },
          '长头发',
          '这头发是她的，洗发水是大叔的',
          '点击地上的头发',
        ),
        cat: clue(
          portrait(cat),
          { at: [-270, -375], size: 130, unseen: true, of: 'cat4' },
          '猫',
          '猫盯着我身后，一点都不怕，还眯眼睛',
          '点击左下角的猫',
        ),
        stranger: clue(
          'icon:bust-in-silhouette',
          { at: [-170, 30], size: 150, unseen: true, of: 'lurker', hidden: true },
          '黑影',
          '黑影开口了：404雇我来的，押金八百',
          '找齐六条线索，|点击亮处的黑影',
        ),
      },
      above: {
        kill: group(
          {
            collector: figure(collector, { at: [-110, -440] }),
            payer: figure(landlord, { at: [170, -440], scale: [-1, 1], starts: 'pays' }),
            deposit: picture('banknotes', { at: [30, -200], size: 120 }),
          },
          { hidden: true },
        ),
        killer: figure(killer, { at: [-170, -440], scale: 1.35, hidden: true }),
        changecolor: cover({ hidden: true }),
        shadow: group({ dim: cover({ opacity: 90 }) }, { through: true }),
      },
    },
  },
});
