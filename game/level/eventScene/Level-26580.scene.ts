// He comes back after a thousand years, and only knows her in old clothes. Fourteen cards
// make the flat as old as she is, but who opens all doors too early lets somebody else in.

import { animal, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, fitted, group, picture } from '../../../workshop/kit/index.ts';
import { changeCards } from './changeCards.scene.ts';
import { eventScene } from './eventScene.scene.ts';

const hidden = true;
const idle = (mood: 'worried' | 'happy' | 'smug' | 'love' | 'neutral') => ({ motion: 'idle', mood }) as const;

const white = person('beauty', {
  wears: 'nothing',
  hair: 'none',
  slots: {
    before_6: { wear: 'modern', color: 'white' },
    after_6: { wear: 'palace', color: 'white', hidden },
    before_2: { hair: 'bob', color: 'black' },
    after_2: { hair: 'bun', color: 'black', hidden },
    before_3: { look: 'smokyEyes' },
    after_3: { look: 'makeup', hidden },
    before_1: { look: 'headphones' },
    after_1: { icon: 'draw:hairpin', at: 'head', size: 90, dy: 20, hidden },
    jing: { icon: 'mirror', at: 'handRight', size: 120, hidden },
  },
  acts: {
    animation: idle('worried'),
    at_6: idle('smug'),
    at_10003: { motion: 'holdUp', mood: 'smug', shows: ['jing'] },
    at_10005: { ...idle('worried'), hides: ['jing'] },
    at_10008: idle('love'),
  },
});
const green = person('girl', {
  wears: 'modern',
  color: 'green',
  hair: 'twinTails',
  acts: {
    animation: idle('worried'),
    at_10007: { motion: 'clap', mood: 'joy' },
    animation2: { motion: 'walk', mood: 'happy' },
  },
});
/** Furniture is so wide, things on the floor are no larger than that. */
const SIZE = 110;
const there = (what: Parameters<typeof picture>[0], x: number, stands: number, size: number) =>
  ({ stands: [x, stands], size: stands < -300 ? fitted(what, size) : size }) as const;
/** A modern thing that becomes as old as the hills, by its card. */
const ages = (
  id: number,
  now: Parameters<typeof picture>[0],
  old: Parameters<typeof picture>[0],
  x: number,
  y: number,
  size = SIZE,
) => ({
  [`before_${id}`]: group({ [`wu${id}`]: picture(now, there(now, x, y, size)) }),
  [`after_${id}`]: picture(old, { ...there(old, x, y, size), hidden }),
});
/** The can, in the shut nightstand. */
const HIDDEN = -492;
const bian = { takes: 'bian' } as const;

export default eventScene({
  id: 26580,
  name: '两条蛇进城了',
  title: '把家变回一千年前',
  closes: '10008',
  levelType: '动脑',
  loses: { at: 'end', seconds: 180 },
  view: { at: [0, -90], width: 740 },
  messageAt: [0, 330],
  sounds: { right_bgm: { music: 'home' }, fail_bgm: { music: 'tense' }, puff: { sound: 'smoke' } },
  bubbles: {
    qing_talk: { at: [-235, 20] },
    bai_talk: { at: [-65, 80], who: ['bai2', 'bai'] },
    shu_talk: { at: [215, 150], who: 'shusheng', tail: 'right' },
    fa_talk: { at: [215, 150], who: 'laoheshang', tail: 'right' },
  },
  vain: {
    qing: ['qing_talk', '别变我，他又不认得我'],
    before_3: { bai: 'dress' },
    before_6: { bai: 'dress' },
    bai: ['bai_talk', '我变好了，看看还有啥没变'],
    brought: ['qing_talk', '这个不用变了'],
  },
  lines: {
    '10001': ['qing_talk', '姐，许官人转世来了，他只认古装'],
    '10002': ['bai_talk', '快变回去，三门一窗全开，客人就到'],
    '10009': ['qing_talk', '门都开了，我去接他'],
    '10003': ['bai_talk', '我再照个镜子'],
    '10005': ['bai_talk', '下雨了，跟那年一样'],
    '10007': ['shu_talk', '娘子，我来还伞'],
    '10008': ['bai_talk', '借了一千年，押金不退'],
    '10004': ['fa_talk', '这身打扮没见过，妖怪，进来'],
    dress: ['bai_talk', '从头到脚，一样一样来'],
    late: ['bai_talk', '他等不及，又去投胎了'],
    not_7: ['qing_talk', '被子不用变，变下面的'],
    not_10: ['qing_talk', '柜子不用变，变里面的'],
  },
  steps: [
    { id: 1, tips: '拖动“变”字卡到白姐姐的耳机', ...bian, onto: 'bai_tou', says: ['bai_talk', '簪子轻，就是放不了歌'] },
    {
      id: 2,
      tips: '拖动“变”字卡到白姐姐的头发',
      ...bian,
      onto: 'bai_tou',
      after: 1,
      says: ['bai_talk', '盘好了，三个时辰起步'],
    },
    {
      id: 3,
      tips: '拖动“变”字卡到白姐姐的脸',
      ...bian,
      onto: 'bai_tou',
      after: 2,
      says: ['bai_talk', '烟熏妆没了，他怕烟'],
    },
    {
      id: 6,
      tips: '拖动“变”字卡到白姐姐的衣服',
      ...bian,
      onto: 'bai_yi',
      says: ['bai_talk', '这件我穿了九百年，还没开线'],
    },
    {
      id: 7,
      tips: '上滑被子，|拖动“变”字卡到手机',
      ...bian,
      onto: 'wu7',
      after: 'beizi',
      says: ['qing_talk', '手机变鸽子了，发一条喂一把米'],
    },
    { id: 8, tips: '拖动“变”字卡到电视', ...bian, onto: 'wu8', says: ['qing_talk', '电视变画了，就一个频道'] },
    { id: 9, tips: '拖动“变”字卡到台灯', ...bian, onto: 'wu9', says: ['qing_talk', '灯笼好，停电也不怕'] },
    {
      id: 10,
      tips: '长按床头柜，|拖动“变”字卡到可乐',
      ...bian,
      onto: 'wu10',
      after: 'guizi_box',
      says: ['qing_talk', '可乐变茶了，不打嗝了'],
    },
    { id: 12, tips: '拖动“变”字卡到路由器', ...bian, onto: 'wu12', says: ['qing_talk', '网断了，以后看鸟'] },
    { id: 13, tips: '拖动“变”字卡到雨伞', ...bian, onto: 'wu13', says: ['bai_talk', '伞撑开了，当年就是它惹的事'] },
    { id: 4, tips: '拖动“变”字卡到衣柜门', ...bian, onto: 'wu4', says: ['qing_talk', '衣柜开了，里面还住着皮'] },
    { id: 5, tips: '拖动“变”字卡到窗户', ...bian, onto: 'wu5', says: ['qing_talk', '窗开了，隔壁在烤蛇，不，烤串'] },
    { id: 11, tips: '拖动“变”字卡到冰箱门', ...bian, onto: 'wu11', says: ['qing_talk', '冰箱开了，蛋别变，那是表弟'] },
    { id: 14, tips: '最后拖动“变”字卡到大门', ...bian, onto: 'wu14', says: ['qing_talk', '大门开了，外面还没人'] },
  ],
  openers: {
    beizi: { by: 'up', was: 'quilt', at: [45, -470], size: 130, front: true },
    guizi_box: { by: 'hold', was: 'nightstand', stands: [232, -505], size: 122, front: true },
  },
  game: {
    scene1: group({
      jia: picture(backdrop('room')),
      ...ages(14, 'door', drawProp('door', { open: 1 }), 296, -190, 150),
      ...ages(4, 'wardrobe', drawProp('wardrobe', { open: 1 }), -300, -190, 170),
      ...ages(11, 'fridge', drawProp('fridge', { open: 1 }), 138, -190, 135),
      before_5: group({ wu5: picture('window', { at: [-90, 235], size: 140 }) }),
      after_5: picture(drawProp('window', { open: 1 }), { at: [-90, 235], size: 140, hidden }),
      ...ages(8, 'television', 'landscapeScroll', 90, 150),
      ...ages(12, 'router', drawProp('birdcage', { inside: ['icon:bird'] }), 250, 170),
      qing: figure(green, { at: [-215, -430], scale: 0.92 }),
      bai: figure(white, { at: [-45, -430], scale: 0.92 }),
      baishe: figure(animal('snake', { color: 'white' }), { at: [-45, -430], scale: 0.92, hidden }),
      yan: picture('smoke', { at: [-45, -250], size: 420, hidden }),
      bai_tou: area([150, 160], { at: [-45, -30] }),
      bai_yi: area([150, 240], { at: [-45, -250] }),
      ...ages(9, 'lamp', 'icon:red-paper-lantern', 130, -440),
      before_10: group({ wu10: picture('can', { stands: [232, HIDDEN], size: fitted('can', 92) }) }),
      after_10: picture('icon:teapot', { stands: [232, -398], size: 96, hidden }),
      ...ages(13, 'icon:closed-umbrella', 'icon:umbrella', -318, -500),
      before_7: group({ wu7: picture('phone', { at: [45, -470], size: fitted('phone', 100) }) }),
      after_7: picture('icon:dove', { at: [45, -470], size: 100, hidden }),
      bian: changeCards('bian', 14, [-250, -580]),
    }),
    scene2: group(
      {
        qiao: picture(backdrop('ancientStreet', 'evening')),
        yu: picture('icon:cloud-with-rain', { at: [-220, 260], size: 200 }),
        yu2: picture('icon:cloud-with-rain', { at: [60, 300], size: 240 }),
        qing2: figure(green, { at: [-265, -430], scale: 0.92 }),
        bai2: figure(white, { at: [-110, -430], scale: 1.02 }),
        shusheng: figure(
          person('scholar', {
            color: 'sky',
            slots: { san: { icon: 'umbrella', at: 'handLeft', size: 150 } },
            acts: { animation: idle('love'), at_10008: { motion: 'scared', mood: 'shocked' } },
          }),
          { at: [560, -430], scale: 1.02 },
        ),
        laoheshang: figure(
          person('oldMan', { wears: 'scholar', color: 'yellow', hair: 'none', acts: { animation: idle('smug') } }),
          { at: [560, -430], scale: 1.02 },
        ),
        po: picture('bowl', { at: [118, -190], size: 130, hidden }),
      },
      { hidden },
    ),
  },
});
