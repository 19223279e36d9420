// Father is on a business trip, and yet his slippers are wet. In the end somebody in underpants knocks at the balcony door.

import { oval } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, collage, cover, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { clue, clueHunt, sock, struckBy } from './clueHunt.scene.ts';

/**
 * Stands in scenes 1 and 3. The level plays the act "aha" by name on son3 when the door is
 * answered, so that key must stay as it is spelt there.
 */
const son = person('boy', {
  mood: 'worried',
  acts: { animation: { motion: 'think', mood: 'worried' }, aha: { motion: 'point', mood: 'smug' } },
});
/**
 * Used for father3, which stays hidden until the ending opens the balcony. The bubble talkFather
 * belongs to that figure, so he has to be shown before win1 is spoken.
 */
const father = person('father', {
  wears: 'shorts',
  color: 'red',
  mood: 'cold',
  acts: { animation: { motion: 'shake', mood: 'cold' } },
});
/**
 * Seen only after the wrong answer. His figure starts at scale 0.2 and opacity 0; the level makes
 * him opaque and lets him grow to 0.9, which looks like somebody coming nearer.
 */
const thief = person('thief', { mood: 'evil', acts: { animation: { motion: 'wave', mood: 'evil' } } });
/** Where somebody has sat for long. */
const dent = drawing(
  () => oval(60, 28, 60, 28, '#8fa097') + oval(60, 24, 50, 20, '#7b8d84') + oval(60, 20, 36, 12, '#6a7b73'),
  () => ({ x: 0, y: -10, width: 120, height: 76 }),
);
/**
 * Both sausages sit about 40 above the middle of the cup, so they stick out at its top. The clue
 * speaks of two, so their number has to agree with its sentence.
 */
const withSausages = collage(['sausage', -14, 40, 52, -70], ['sausage', 6, 42, 52, -95], ['cupNoodles', 0, 0, 84]);
/**
 * The puddle is wider than the slippers, 140 against 110, and lies 30 lower, so that it shows
 * around them and the clue about wet slippers can be seen.
 */
const wetSlippers = collage(
  [drawProp('puddle', { color: 'sky' }), 0, -30, 140],
  [drawProp('slippers', { color: 'blue' }), 0, 0, 110],
);
/**
 * The closed and the open safe stand on this same point, so hiding one and showing the other looks
 * like a door swinging open. The ticket and the box that receives the key share only the first
 * number; their heights, -345 and -330, are written out. Whoever raises or lowers the safe has to
 * move those two as well.
 */
const SAFE = [225, -410] as const;
/**
 * Both balcony doors stand 22 below this point, at -222, and one replaces the other in the ending.
 * The father, the tap area and the marks of the knocking take only the first number, with door_2
 * and door_3 30 to either side, at -220 and -160. The lock at -125 and the father's bubble at -150
 * are written out and do not follow when the door is moved.
 */
const BALCONY = [-190, -200] as const;

/**
 * The level class is typed by this object and reaches nodes, lines and sounds by the keys given
 * here, so a key is renamed in both places or not at all. Money and chat are marked unseen and
 * taken through the boxes above them. Ticket and trousers start hidden until the safe or the
 * curtain is opened. In scene 3 the coat, size 150, lies over the key, size 80, and has to go
 * first. A hint with several steps is divided by "|", one part for each action: the ticket has
 * three, for coat, key and ticket.
 */
export default clueHunt({
  id: 23967,
  name: '谁在敲门',
  levelType: '找茬',
  view: { at: [-40, -100], width: 720 },
  TimerNum: 300,
  teller: 'boy',
  bubbles: {
    talkFather: { at: [-150, 192], who: 'father3', mood: 'sad' },
  },
  lines: {
    win1: ['talkFather', '儿子，外面零下三度，先让爸出差回来'],
    close: ['', '妈，爸出差回来了\n从阳台', 3],
  },
  vain: { safe_close: ['', '保险柜锁着，爸爸的钥匙爱乱塞'] },
  sounds: { door: { sound: 'knock' }, creak: { sound: 'door' } },
  scenes: {
    1: {
      title: '爸爸真的出差了吗',
      opens: ['爸爸说出差三天\n今天是第一天，家里少了半个西瓜', 3.5],
      picture: {
        living: picture(backdrop('livingRoom', 'evening')),
        son1: figure(son, { at: [255, -420] }),
      },
      clues: {
        suitcase: clue(
          'suitcase',
          { stands: [-285, -430], size: 120 },
          '行李箱',
          '爸爸的行李箱还在，他人走得挺轻松',
          '点击左下角的行李箱',
        ),
        melon: clue(
          'icon:watermelon',
          { at: [60, -170], size: 110 },
          '西瓜',
          '吃剩一块藏沙发上，这招我见过',
          '点击沙发上的西瓜',
        ),
        slippers: clue(wetSlippers, { at: [-60, -400], size: 140 }, '拖鞋', '爸爸的拖鞋还是湿的', '点击地上的拖鞋'),
        sofa: clue(dent, { at: [-62, -170], size: 120 }, '坑', '沙发上的坑，跟爸爸屁股一样宽', '点击沙发上的坑'),
        remote: clue(
          'remote',
          { at: [130, -404], angle: 60, size: 70 },
          '遥控器',
          '电视停在足球台，妈妈只看离婚的',
          '点击地上的遥控器',
        ),
      },
    },
    2: {
      title: '查查厨房',
      opens: ['妈妈下班还有半小时\n厨房里一股泡面味', 3],
      picture: {
        kitchen: picture(backdrop('kitchen', 'evening')),
        drawer2: picture('drawers', { stands: [235, -426], scale: 1.05 }),
        drawer2Open: picture(drawProp('drawers', { open: 1, inside: ['banknotes'] }), {
          stands: [235, -426],
          scale: 1.05,
          hidden: true,
        }),
      },
      clues: {
        noodles: clue(
          withSausages,
          { stands: [-280, -52], size: 84 },
          '泡面',
          '泡面加了两根肠，出差待遇不错',
          '点击台面上的泡面',
        ),
        pan: clue('pan', { at: [-10, -20], size: 170 }, '锅', '锅洗了，就洗了里面，这手艺眼熟', '点击台面上的锅'),
        list: clue(
          'icon:memo',
          { at: [290, 150], size: 96 },
          '家务表',
          '家务表上爸爸那栏写着：出差',
          '点击冰箱上的家务表',
        ),
        apron: clue(
          'apron',
          { at: [115, 105], size: 130 },
          '围裙',
          '围裙口袋里有张出差申请，是手写的',
          '点击挂着的围裙',
        ),
        money: clue(
          'banknotes',
          { at: [235, -250], size: 116, unseen: true },
          '私房钱',
          '抽屉里是爸爸的私房钱，少了五块',
          '点击右边的抽屉',
        ),
        beer: clue(
          'can',
          { stands: [40, -430], size: 66 },
          '易拉罐',
          '地上有个空罐子，罐口还有牙印',
          '点击地上的易拉罐',
        ),
        chat: clue(
          drawProp('phone', { chat: [1, -1, 1] }),
          { at: [-170, -330], size: 78, unseen: true },
          '聊天记录',
          '爸爸说：我在高铁上，别开厨房灯',
          '点击左边的手机',
        ),
      },
      above: {
        phone2: picture(drawProp('phone', { on: 1, chat: [1, -1, 1] }), { at: [-170, -330], size: 70 }),
        phone_click_box: area([110, 150], { at: [-170, -330] }),
        drawer_click_box: area([180, 200], { at: [235, -320] }),
      },
    },
    3: {
      title: '查查爸妈的房间',
      opens: ['妈妈的钥匙在门口响了\n屋里有人跑得比我还快', 3],
      picture: {
        bedroom: picture(backdrop('room', 'evening')),
        balcony: picture(drawProp('door', { color: 'white' }), { stands: [BALCONY[0], BALCONY[1] - 22], scale: 1.1 }),
        balconyOpen: picture(drawProp('door', { open: 1, color: 'white', beyond: '#2a2f5c' }), {
          stands: [BALCONY[0], BALCONY[1] - 22],
          scale: 1.1,
          hidden: true,
        }),
        father3: figure(father, { at: [BALCONY[0], -220], scale: 0.78, hidden: true }),
        bed3: picture('bed', { stands: [110, -295], scale: 0.95 }),
        window3: picture('window', { at: [285, 130], size: 150 }),
        safe_open: picture(drawProp('safe', { open: 1, inside: [] }), { stands: SAFE, hidden: true }),
        son3: figure(son, { at: [110, -445], scale: [-1, 1] }),
      },
      clues: {
        ticket: clue(
          'icon:video-game',
          { at: [SAFE[0], -345], size: 100, hidden: true },
          '游戏机',
          '保险柜里是新游戏机，难怪要出差',
          '拖开衣服，|拖动钥匙到保险柜，|点击游戏机',
        ),
        trousers: clue(
          'icon:jeans',
          { at: [285, 130], size: 120, hidden: true },
          '裤子',
          '裤子在帘子后面，里面没有腿',
          '左滑右边的帘子，|点击裤子',
        ),
        belt: clue('belt', { at: [-70, -404], size: 100 }, '皮带', '皮带掉在半路，前面就是阳台门', '点击地上的皮带'),
        sock: clue(sock, { at: [-270, -404], size: 90 }, '袜子', '袜子只有一只，跑得挺急', '点击左下角的袜子'),
        lock: clue(
          'icon:locked',
          { at: [-125, -50], size: 80 },
          '门锁',
          '阳台门从里面锁上了，谁锁的呀，是我',
          '点击阳台门上的锁',
        ),
      },
      above: {
        safe_close: picture('safe', { stands: SAFE }),
        safe_box: area([170, 170], { at: [SAFE[0], -330] }),
        key: picture('icon:key', { at: [-255, -295], size: 80 }),
        clothes: picture('icon:coat', { at: [-255, -290], size: 150 }),
        curtain_open: picture(drawProp('curtains', { color: 'green', open: 1 }), {
          at: [285, 130],
          size: 170,
          hidden: true,
        }),
        curtain_close: picture(drawProp('curtains', { color: 'green' }), { at: [285, 130], size: 170 }),
        curtain_top_box: area([170, 210], { at: [285, 130] }),
        doorNode: area([200, 330], { at: [BALCONY[0], -50], hidden: true }),
        door_1: picture('speedLines', { at: [BALCONY[0], 0], size: 120, hidden: true }),
        door_2: picture('speedLines', { at: [BALCONY[0] - 30, -50], angle: 40, size: 120, hidden: true }),
        door_3: picture('speedLines', { at: [BALCONY[0] + 30, -50], angle: -40, size: 130, hidden: true }),
      },
      question: {
        asks: '阳台上敲门的是谁',
        right: '出差的爸爸',
        wrong: '送快递的',
        answer: '送快递的，家里有大人吗',
        revive: '您给小偷开了门，是否复活',
      },
    },
  },
  wrong: {
    scene3_fail_anim: group(
      {
        night: cover({ opacity: 255 }),
        scene3_eye: picture('icon:eye', { at: [0, 10], size: 220, opacity: 0 }), // below what was said
        scene3_bad_man: figure(thief, { at: [0, -530], scale: 0.2, opacity: 0 }),
        said: words('您的快递到了', { letters: 60, color: '#ffffff' }, { at: [0, -600] }),
      },
      { hidden: true },
    ),
  },
  kill: struckBy('icon:package'),
});
