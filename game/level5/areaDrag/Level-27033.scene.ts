// A class is photographed, and a clock takes each of them thirty years on: everybody has
// made a living of what he was told off for. The rich boy is missing, and so is the dinner: whoever asks for one gets both,
// and his homework, on which his lunch has stood from the start. One clock is for no person at all, but for the room.

import { oval, rect, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import { area, backdrop, carried, collage, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { renovationScene } from './renovation.scene.ts';

const [BACK, FRONT] = [-165, -445];

/** A bench for those who stand behind, as on every photo of a class. */
const bench = () =>
  picture(
    drawing(
      () => rect(0, 0, 740, 16, '#b98255', 6) + rect(12, 16, 716, 70, '#d9a574', 4),
      () => ({ x: 0, y: 0, width: 740, height: 86 }),
    ),
    { at: [0, BACK - 36] },
  );
const pupil = (who: 'schoolboy' | 'schoolgirl', mood: 'happy' | 'angry' | 'sleepy' | 'smug' | 'joy') =>
  person(who, { mood });
const notes = { icon: 'notebook', at: 'handLeft', size: 90 } as const;
const young = person('teacher', { acts: { animation: 'talk' } });
const old = person('oldWoman', {
  slots: { glasses: { look: 'glasses' }, books: { icon: 'books', at: 'handLeft', size: 90 } },
  acts: { at_3: 'point', at_win: 'clap' },
});
const calling = person('oldWoman', {
  slots: { glasses: { look: 'glasses' } },
  acts: { animation: 'phone', at_win: 'clap' },
});
const sleeper = person('man', { wears: 'pyjamas', color: 'sky', mood: 'asleep', pose: 'lie' });
/** As many as he tests in a day. */
const mattresses = drawing(
  () =>
    ['#cfe3ff', '#f6d5e4', '#d9f0d2']
      .map((color, i) => rect(0, i * 40, 190, 38, color, 12) + rect(0, i * 40 + 16, 190, 7, '#ffffff'))
      .join(''),
  () => ({ x: 0, y: 0, width: 190, height: 118 }),
);
const dinners = collage(
  ...[0, 1, 2, 0.5, 1.5, 1].map((x, i) => ['icon:takeout-box', x * 44, [0, 0, 0, 40, 40, 80][i]!, 50] as const),
);
/** It has seen many lunches. */
const homework = drawing(
  () =>
    shape('-62,-46,0 62,-46,0 84,40,0 -84,40,0', '#ffffff') +
    oval(0, -24, 40, 15, '#e3c592') +
    oval(0, -24, 31, 10, '#ffffff') +
    written('作业', -50, -6, 100, 42, '#b3273e'),
);
const policewoman = person('policewoman', {
  hair: 'ponytail',
  mood: 'smug',
  slots: { notes },
  acts: { at_4: 'write' },
});
const bride = person('bride', { mood: 'joy' });
const groom = person('groom', { mood: 'joy' });
const singer = person('man', {
  hair: 'curly',
  wears: 'suit',
  color: 'purple',
  mood: 'joy',
  slots: { microphone: { icon: 'microphone', at: 'handRight', size: 80 } },
  acts: { at_7: 'shout' },
});
const tall = person('man', {
  wears: 'suit',
  mood: 'happy',
  slots: { label: { icon: 'camera', at: 'chest', size: 80 } },
});
const latePupil = person('schoolboy', {
  mood: 'worried',
  slots: { bag: { icon: 'backpack', at: 'handLeft', size: 100 } },
  acts: { animation: { motion: 'run', mood: 'worried' } },
});
const late = person('father', {
  mood: 'shy',
  slots: { bag: { icon: 'backpack', at: 'handLeft', size: 100 } },
  acts: { at_9: 'bow' },
});
const boss = person('clerk', {
  mood: 'joy',
  slots: {
    helmet: { icon: drawProp('helmet', { color: '#ffc23d' }), at: 'head', size: 176, dy: 60, z: 98 },
    box: { icon: 'takeout-box', at: 'handLeft', size: 110 },
  },
  acts: { at_10: 'give', at_win2: { motion: 'bow', mood: 'shy' } },
});
const sheet = (text: string, letters: number) =>
  picture(
    'banner',
    { at: [0, 235], size: [430, 120] },
    { text: words(text, { letters, color: '#fff4c8' }, { at: [0, 7] }) },
  );

export default renovationScene({
  id: 27033,
  name: '同学会三十年后',
  title: '看看三十年后的同学会',
  TimerNum: 120,
  levelType: '暖心',
  view: { at: [0, -130], width: 750 },
  bubbles: {
    talk1: { at: [-75, -135], who: ['her', 'pa_3', 'new_3'] },
    talk2: { at: [-260, -90], who: ['pa_4', 'new_4'], voice: 'woman' },
    talk3: { at: [-270, 40], who: 'new_2' },
    talk4: { at: [-95, 90], who: 'girl', voice: 'woman' },
    talk5: { at: [190, 90], who: ['pa_7', 'new_7'], tail: 'right', voice: 'man' },
    talk6: { at: [285, 90], who: 'new_8', tail: 'right' },
    talk7: { at: [285, -90], who: 'new_9', tail: 'right' },
    talk8: { at: [110, -90], who: 'chief', tail: 'right' },
  },
  lines: {
    start: ['talk1', '三十年后见，闹钟先给谁拨'],
    wish_1: ['talk1', '三十年后聚餐，还坐教室里呀'],
    wish_10: ['talk1', '他没来，饭也没来'],
    enough: ['talk1', '三十年够了，再拨就该拄拐了'],
    win: ['talk1', '人齐了，就差你的作业'],
    win2: ['talk8', '垫饭盒呢，垫了三十年'],
  },
  vain: {
    teacherSk: {
      phone: ['talk1', '他在三十年后，我还没到呢'],
      brought: ['talk1', '时间都给过我了，留给他们吧'],
    },
    new_2: { gold: 'enough' },
    new_4: { gold: 'enough' },
    new_6: { gold: 'enough' },
    new_7: { gold: 'enough' },
    new_8: { gold: 'enough' },
    new_9: { gold: 'enough' },
    after_10: { chairBox: { gold: 'enough' } },
    singerBox: { phone: ['talk5', '我一开口，人家就挂了'] },
    monitorBox: { phone: ['talk2', '我一打，谁都不敢接'] },
    phone: ['talk1', '饭是谁订的，谁来催'],
    after_5: {
      chairBox: { phone: ['talk1', '椅子又不会接电话'] },
      homework: { gold: ['talk1', '这张不用拨，早过期了'] },
    },
    before_5: {
      homework: { gold: ['talk1', '饭盒不用拨，凉了就知道了'] },
      teacherSk: { phone: ['talk1', '喊一声就行，打啥电话呀'] },
      phone: ['talk1', '喊一声就行，打啥电话呀'],
    },
  },
  tray: { what: 'icon:alarm-clock', count: 9, size: 108 },
  behind: { room: picture(backdrop('classroom')) },
  spots: [
    {
      id: 1,
      tips: '拖动时钟到毕业横幅',
      at: [0, 235],
      reach: [520, 200],
      was: group({ sheet: sheet('毕业快乐', 40), bench: bench() }),
      becomes: group({ hall: picture(backdrop('wedding')), sheet: sheet('新婚快乐', 40), bench: bench() }),
      says: ['talk1', '横幅就改了俩字，省下的钱我订了饭'],
    },
    {
      id: 2,
      tips: '拖动时钟给上课睡觉的男生',
      at: [-290, -50],
      reach: [130, 210],
      was: group({
        boy: figure(pupil('schoolboy', 'sleepy'), { at: [-290, BACK], scale: 0.42 }),
        zzz: picture('zzz', { at: [-255, 80], size: 60 }),
      }),
      becomes: group({
        mattresses: picture(mattresses, { at: [-280, BACK + 47], size: [150, 94] }),
        him: figure(sleeper, { at: [-280, BACK + 88], scale: 0.27 }),
      }),
      says: ['talk3', '老师，我现在试床垫，睡一觉三百'],
    },
    {
      id: 6,
      tips: '拖动时钟给划三八线的同桌',
      at: [-115, -50],
      reach: [190, 210],
      was: group({
        girl: figure(pupil('schoolgirl', 'angry'), { at: [-165, BACK], scale: 0.4 }),
        boy: figure(pupil('schoolboy', 'angry'), { at: [-65, BACK], scale: 0.4 }),
        line: picture('icon:straight-ruler', { at: [-115, -110], size: 74, angle: -45 }),
      }),
      becomes: group({
        girl: figure(bride, { at: [-160, BACK], scale: 0.4 }),
        boy: figure(groom, { at: [-70, BACK], scale: 0.4 }),
      }),
      says: ['talk4', '三八线还在，现在画在沙发上'],
    },
    {
      id: 7,
      tips: '拖动时钟给唱歌跑调的男生',
      at: [195, -50],
      reach: [120, 210],
      was: group({
        boy: figure(pupil('schoolboy', 'joy'), { at: [195, BACK], scale: 0.42 }),
        notes: picture('notes', { at: [235, 75], size: 60 }),
      }),
      becomes: figure(singer, { at: [195, BACK], scale: 0.42 }),
      says: ['talk5', '还跑调，现在叫个人风格'],
    },
    {
      id: 8,
      tips: '拖动时钟给个子最高的男生',
      at: [310, -40],
      reach: [120, 240],
      was: figure(pupil('schoolboy', 'happy'), { at: [310, BACK], scale: 0.52 }),
      becomes: figure(tall, { at: [310, BACK], scale: 0.55 }),
      says: ['talk6', '老挡镜头，我干脆去拍照了'],
    },
    {
      id: 4,
      tips: '拖动时钟给记名字的班长',
      at: [-265, -290],
      reach: [140, 280],
      was: figure(person('schoolgirl', { mood: 'smug', slots: { notes } }), { at: [-265, FRONT], scale: 0.56 }),
      becomes: figure(policewoman, { at: [-265, FRONT], scale: 0.56 }),
      says: ['talk2', '我还在记迟到，有个记了三十年'],
    },
    {
      id: 3,
      tips: '拖动时钟给年轻的老师',
      at: [-80, -280],
      reach: [140, 300],
      was: figure(young, { at: [-80, FRONT], scale: 0.58 }),
      becomes: figure(old, { at: [-80, FRONT], scale: 0.58 }),
      says: ['talk1', '谁没交作业，我还记着'],
    },
    {
      id: 5,
      tips: '拖动时钟给戴墨镜的富二代',
      at: [90, -290],
      reach: [80, 280],
      under: { homework: picture(homework, { at: [185, FRONT + 20], size: 110 }) },
      was: group({
        boy: figure(person('schoolboy', { mood: 'smug', slots: { sunglasses: { look: 'sunglasses' } } }), {
          at: [105, FRONT],
          scale: 0.56,
        }),
        lunch: picture('icon:takeout-box', { stands: [185, FRONT + 26], size: 56 }),
      }),
      becomes: group({
        chair: picture('chair', { stands: [105, FRONT], size: 110 }),
        his: picture('icon:sunglasses', { at: [105, -340], size: 60 }),
      }),
    },
    {
      id: 9,
      tips: '拖动时钟给背书包的男生',
      at: [300, -290],
      reach: [110, 280],
      was: figure(latePupil, { at: [285, FRONT], scale: 0.56 }),
      becomes: figure(late, { at: [275, FRONT], scale: 0.56 }),
      says: ['talk7', '这回没迟到吧，我昨晚就来了'],
    },
    {
      id: 10,
      tips: '拖动电话给老师',
      at: [-80, -280],
      reach: [140, 300],
      becomes: group({
        her: figure(calling, { at: [-80, FRONT], scale: 0.58 }),
        after_10: group(
          {
            chief: figure(boss, { at: [75, FRONT], scale: 0.58 }),
            dinners: picture(dinners, { stands: [185, FRONT + 26], size: 80 }),
          },
          { hidden: true },
        ),
      }),
      says: ['talk8', '您点的二十份，送餐公司是我的'],
    },
  ],
  body: {
    singerBox: area([120, 210], { at: [195, -50] }),
    monitorBox: area([140, 280], { at: [-265, -290] }),
    chairBox: area([130, 280], { at: [105, -290] }),
    teacherSk: area([140, 300], { at: [-80, -280] }),
    phone: carried('icon:mobile-phone', { at: [15, -418], size: 50, reach: [90, 110] }),
  },
});
