// He keeps a place free beside the girl in the library, and his rival watches. The place is for her mother.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, onTwoShelves, picture } from '../../../workshop/kit/index.ts';
import { propBoxScene } from './propBox.scene.ts';

const hidden = true;
const held = (icon: string, size = 110) => ({ icon, at: 'handRight', size, hidden }) as const;
const bookshelf = (x: number) => picture('bookshelf', { stands: [x, -230], size: 430, opacity: 170 });
const HERE = { at: [235, -325], scale: 0.92, hidden } as const;
const walk = { motion: 'walk', mood: 'happy' } as const;

const girl = person('schoolgirl', {
  pose: 'desk',
  hair: 'long',
  mood: 'neutral',
  slots: { book: { icon: 'open-book', at: 'handRight', size: 110 } },
  acts: {
    animation: { motion: 'still', pose: 'desk', mood: 'neutral' },
    at_win: { motion: 'nod', pose: 'desk', mood: 'joy' },
    at_win2: { motion: 'wave', pose: 'desk', mood: 'joy' },
  },
});
const boy = person('schoolboy', {
  mood: 'worried',
  acts: {
    animation: { motion: 'idle', mood: 'worried' },
    while: { motion: 'thumbsUp', mood: 'smug' },
    at_win: { motion: 'still', mood: 'love' },
    at_win3: { motion: 'still', mood: 'shocked' },
  },
});

const rival = person('athlete', {
  mood: 'smug',
  slots: { glasses: { look: 'sunglasses' }, phone: held('mobile-phone', 90) },
  acts: {
    animation: { motion: 'handsOnHips', mood: 'smug' },
    walk,
    while_8: { motion: 'phone', mood: 'scared', shows: ['phone'] },
  },
});

export default propBoxScene({
  id: 29675,
  name: '情敌在旁边看着',
  title: '守住女孩旁边的座位',
  levelType: '搞笑',
  counts: true,
  view: {
    at: [0, -40],
    width: 740,
    of: {
      room: picture(backdrop('room')),
      shelf: bookshelf(-240),
      shelf2: bookshelf(10),
      shelf3: bookshelf(260),
      girl: figure(girl, { at: [-250, -330], scale: 0.9 }),
      desk: picture('table', { stands: [-180, -345], size: [360, 170] }),
      boy: figure(boy, { at: [-40, -325], scale: 0.88 }),
      rival: figure(rival, { at: [220, -345], scale: 0.9 }),
    },
  },
  bubbles: {
    talk1: { at: [225, 175], tail: 'right', voice: 'man' },
    talk2: { at: [-70, 175], voice: 'boy' },
    talk3: { at: [-250, 60], voice: 'girl' },
  },
  lines: {
    start: ['talk3', '同学，帮我占下旁边的座，谢谢'],
    start2: ['talk2', '她跟我说话了！谁来都不许坐'],
    ask_1: ['talk1', '这儿有人吗，没人我坐了'],
    ask_2: ['talk1', '我就坐一分钟，歇歇腿'],
    ask_3: ['talk1', '图书馆最好睡了，别叫我'],
    ask_4: ['talk1', '手机没电了，这儿有插座'],
    ask_5: ['talk1', '我来背英语，声音有点大'],
    ask_6: ['talk1', '减肥呢，站累了坐会儿'],
    ask_7: ['talk1', '这边是小说区吧'],
    ask_8: ['talk1', '空着多浪费，那我坐咯'],
    lose: ['talk3', '原来你俩认识，那你们聊'],
    win: ['talk3', '谢谢你，帮我占了一上午'],
    win2: ['talk3', '妈，坐这儿'],
    win3: ['talk2', '阿姨好'],
  },
  vain: {
    area_nv: ['talk3', '嘘，我在看书'],
    area_nan: ['talk2', '别给我，给抢座的'],
    else: ['talk1', '这个拦不住我'],
  },
  steps: [
    { id: 1, tips: '问有没有人的，拖动书包给他', says: ['talk1', '哦，书包先来的'] },
    { id: 2, tips: '想歇腿的，拖动胶水给他', says: ['talk1', '刚刷的胶？那我站着歇'] },
    { id: 3, tips: '想睡觉的，拖动闹钟给他', says: ['talk1', '这比我家还吵'] },
    { id: 4, tips: '要插座的，拖动胶带给她', says: ['talk1', '插座封了？那我坐着干嘛'] },
    { id: 5, tips: '背英语的，拖动静字牌给他', says: ['talk1', '嘘？那我去操场喊'] },
    { id: 6, tips: '减肥的，拖动蛋糕给她', says: ['talk1', '快拿走，我跑步去了'] },
    { id: 7, tips: '找小说的，拖动数学书给他', says: ['talk1', '数学呀，打扰了'] },
    { id: 8, tips: '情敌来了，拖动手机给他', says: ['talk1', '班主任找我？现在？'] },
    { id: 9, trap: true, errorTips: '您已游戏失败，不能拖动花给抢座的人', says: ['talk1', '送我花？这多不好意思'] },
  ],
  game: {
    library: picture(backdrop('room')),
    shelf1: bookshelf(-240),
    shelf2: bookshelf(10),
    shelf3: bookshelf(260),
    girlSk: figure(girl, { at: [-250, -330], scale: 0.9 }),
    chair: picture('icon:chair', { stands: [60, -335], size: 130 }),
    desk: picture('table', { stands: [-180, -345], size: [360, 170] }),
    area_nv: area([170, 230], { at: [-250, -120] }),
    boySk: figure(boy, { at: [-75, -325], scale: 0.88 }),
    area_nan: area([150, 400], { at: [-75, -120] }),
    after_win2: figure(person('mother', { mood: 'happy', acts: { animation: 'wave' } }), {
      at: [110, -325],
      scale: 0.92,
      hidden,
    }),
    guest1: figure(
      person('man', {
        wears: 'hoodie',
        color: 'orange',
        mood: 'happy',
        slots: { bag: held('backpack', 130) },
        acts: { walk, while_1: { motion: 'still', mood: 'shocked', shows: ['bag'] } },
      }),
      HERE,
    ),
    guest2: figure(
      person('oldMan', { mood: 'happy', acts: { walk, while_2: { motion: 'shake', mood: 'worried' } } }),
      HERE,
    ),
    guest3: figure(
      person('man', {
        wears: 'pyjamas',
        mood: 'sleepy',
        slots: { pillow: { icon: 'draw:pillow', at: 'handLeft', size: 120 }, clock: held('alarm-clock') },
        acts: { walk, while_3: { motion: 'coverEars', mood: 'angry', shows: ['clock'] } },
      }),
      HERE,
    ),
    guest4: figure(
      person('woman', {
        color: 'pink',
        mood: 'worried',
        slots: { phone: { icon: 'mobile-phone', at: 'handLeft', size: 90 } },
        acts: { walk, while_4: { motion: 'shake', mood: 'sad' } },
      }),
      HERE,
    ),
    guest5: figure(
      person('clerk', {
        mood: 'joy',
        slots: { glasses: { look: 'glasses' } },
        acts: { walk, while_5: { motion: 'sneak', mood: 'worried' } },
      }),
      HERE,
    ),
    guest6: figure(
      person('woman', {
        wears: 'sundress',
        color: 'green',
        hair: 'ponytail',
        mood: 'happy',
        slots: { cake: held('birthday-cake') },
        acts: { walk, while_6: { motion: 'run', mood: 'scared', shows: ['cake'] } },
      }),
      HERE,
    ),
    guest7: figure(
      person('man', {
        wears: 'cardigan',
        color: 'purple',
        hair: 'curly',
        mood: 'happy',
        slots: { book: held('draw:exerciseBook') },
        acts: { walk, while_7: { motion: 'scared', mood: 'scared', shows: ['book'] } },
      }),
      HERE,
    ),
    guest8: figure(rival, HERE),
    area_role: area([210, 430], { at: [235, -110] }),
    list: onTwoShelves({
      propBox_6: ['icon:birthday-cake', '蛋糕'],
      propBox_3: ['icon:alarm-clock', '闹钟'],
      propBox_8: ['phone', '手机'],
      propBox_1: ['icon:backpack', '书包'],
      propBox_5: [drawProp('sign', { show: 'muted-speaker' }), '静字牌'],
      propBox_9: ['icon:bouquet', '花'],
      propBox_7: ['exerciseBook', '数学书'],
      propBox_4: ['tape', '胶带'],
      propBox_2: ['glue', '胶水'],
    }),
  },
});
