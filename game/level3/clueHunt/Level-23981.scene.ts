// The wedding dress is wet with tears on the evening before the wedding. The bride's father has cut onions, he says.

import { dot, drop, path, scatter } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, collage, figure, photoOf, picture, portrait, words } from '../../../workshop/kit/index.ts';
import { clue, clueHunt } from './clueHunt.scene.ts';

const bride = person('woman', {
  hair: 'bun',
  wears: 'pyjamas',
  color: 'pink',
  acts: { animation: { motion: 'think', mood: 'worried' }, hug: { motion: 'hug', mood: 'joy' } },
});
const little = person('schoolgirl', { mood: 'cry' });
const youngDad = person('father', { mood: 'cry' });
const firstDay = photoOf([little, youngDad]);
const pocket = drawing(
  () => path('M0 0H60V58C60 70 52 76 30 76C8 76 0 70 0 58Z', '#4b4460') + path('M0 0H60V12H0Z', '#6a6284'),
  () => ({ x: 0, y: 0, width: 60, height: 76 }),
);
const dad = person('father', {
  hair: 'slick',
  hairColor: 'grey',
  wears: 'suit',
  mood: 'smug',
  slots: {
    tears: { look: 'tears', hidden: true },
    photo: { icon: firstDay, at: 'chest', size: 56, dx: 48, dy: 5, z: 70, hidden: true },
    pocket: { icon: pocket, at: 'chest', size: 62, dx: 48, dy: 40, z: 71 },
    apple: { icon: 'red-apple', at: 'handLeft', size: 90, hidden: true },
  },
  acts: { animation: { motion: 'no', mood: 'smug' }, cry: { motion: 'shake', mood: 'cry' } },
});
const wetRoll = collage(
  ['icon:roll-of-paper', 0, 0, 90],
  ['icon:droplet', -26, -18, 26],
  ['icon:droplet', -4, -26, 22],
  ['icon:droplet', -16, 8, 20],
);
const welcomeCake = collage(['icon:birthday-cake', 0, 0, 84], [drawProp('sheet', { text: '随时/回来住' }), 0, -16, 42]);
/** Many tears have fallen on the skirt, each with a wet ring round it. */
const tearStain = drawing(() =>
  scatter(
    '-8,-44,13 30,-20,10 -36,-8,11 2,6,14 62,12,9 -70,28,10 -26,38,12 34,40,13',
    ([x, y, r]) => dot(x, y, r * 1.9, '#c3e8fa') + drop(x, y, r, '#38a9e4'),
  ),
);

export default clueHunt({
  id: 23981,
  name: '谁的眼泪',
  levelType: '暖心',
  view: { at: [5, -120], width: 740 },
  TimerNum: 300,
  teller: 'woman',
  bubbles: {
    talkDad: { at: [185, 95], who: 'dad1', tail: 'right', mood: 'sad' },
    talkBride: { at: [-190, 80], who: 'bride1', mood: 'happy' },
  },
  goes: { win1: { bride1: [70, -430] } },
  lines: {
    face: ['', '爸爸说眼睛进沙子了，两只都进了'],
    pocket: ['', '爸爸口袋里露出一张照片'],
    hiding: ['', '爸爸有事瞒着我，再看看他'],
    win1: ['talkDad', '爸没哭，洋葱熏的'],
    win2: ['talkBride', '爸，你手里那个是苹果'],
  },
  vain: { before_1_tears: { dad1: 'hiding' }, before_1_photo: { dad1: 'hiding' } },
  scenes: {
    1: {
      title: '找出是谁哭的',
      opens: ['明天我出嫁\n今晚婚纱湿了一大片，不是我哭的', 3.5],
      picture: {
        room: picture(backdrop('weddingRoom', 'evening')),
        bride1: figure(bride, { at: [-225, -430], scale: 0.92 }),
        dad1: figure(dad, { at: [240, -430], scale: 0.95 }),
        dress: picture('weddingDress', { at: [10, -215], size: 330 }),
        dao: picture('icon:kitchen-knife', { at: [125, -404], angle: 60, size: 84, hidden: true }),
      },
      clues: {
        stain: clue(
          tearStain,
          { at: [10, -290], size: 150, of: 'dress' },
          '泪印',
          '泪印在裙摆上，有人拿它擦脸',
          '点击婚纱上的水滴',
        ),
        tissue: clue(wetRoll, { at: [-110, -404], size: 90 }, '纸巾', '新买的一卷纸巾，湿了半卷', '点击地上的纸巾'),
        onion: clue('icon:onion', { at: [130, -230], size: 80 }, '洋葱', '爸爸说，眼睛红是切洋葱切的', '点击洋葱'),
        video: clue(
          'icon:videocassette',
          { at: [-300, 190], size: 96 },
          '录像带',
          '我三岁的录像，停在我喊爸爸那儿',
          '点击左边的录像带',
        ),
        speech: clue(
          'icon:memo',
          { at: [300, 170], size: 96 },
          '发言稿',
          '发言稿就一句：女儿，后面全糊了',
          '点击右边的发言稿',
        ),
        shoes: clue(
          'icon:high-heeled-shoe',
          { at: [0, -404], size: 84 },
          '婚鞋',
          '婚鞋里垫了鞋垫，怕我站着累',
          '点击地上的婚鞋',
        ),
        cake: clue(welcomeCake, { stands: [-118, -118], size: 84 }, '蛋糕', '蛋糕上写着：随时回来住', '点击床上的蛋糕'),
        knife: clue(
          'icon:kitchen-knife',
          { at: [125, -404], angle: 60, size: 90, unseen: true, hidden: true },
          '菜刀',
          '菜刀是干的，洋葱也还是圆的',
          '点击地上的白毛巾，再|点击菜刀',
        ),
        tears: clue(
          portrait(person('father', { hair: 'slick', hairColor: 'grey', wears: 'suit', mood: 'cry' })),
          { at: [240, -22], size: 165, unseen: true, hidden: true },
          '爸爸',
          '他说没哭，眼泪都流到下巴了',
          '点击两次爸爸的脸',
        ),
        photo: clue(
          firstDay,
          { at: [284, -155], size: 90, unseen: true, hidden: true },
          '旧照片',
          '他口袋里装着我第一天上学的照片',
          '点击爸爸的口袋，再|点击照片，|看完再点一下',
          {
            little: picture(portrait(little), { at: [-130, 70], size: 300 }),
            father: picture(portrait(youngDad), { at: [150, 70], size: 300 }),
            said: words('那天也是他哭得响', { letters: 50, color: '#ffffff' }, { at: [0, -150] }),
          },
        ),
      },
      above: {
        face_click: area([130, 140], { at: [240, 0] }),
        pocket_click: area([120, 130], { at: [284, -160] }),
        click_dao: picture(drawProp('towel', { color: 'white' }), { at: [125, -404], size: 96 }),
      },
    },
  },
});
