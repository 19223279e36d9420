// A ghost tries to live among people. They never say what they think, and whoever is honest gives herself away.

import { drawProp, person } from '../../../art/index.ts';
import {
  backdrop,
  CHAT,
  carried,
  conversation,
  figure,
  group,
  picture,
  touched,
  window,
} from '../../../workshop/kit/index.ts';

/** They talk to the left. */
const GUEST = { at: [190, -465], scale: [-0.88, 0.88] } as const;
/** Where most rooms have their window. */
const WINDOW = [-178, 262] as const;

const ghost = person('ghost', {
  idle: 'daiji',
  wears: 'sundress',
  mood: 'worried',
  acts: { ...CHAT, at_win2: { motion: 'idle', mood: 'joy' } },
});
const hunter = person('scholar', {
  idle: 'daiji',
  color: 'gold',
  mood: 'smug',
  slots: {
    hat: { look: 'officialHat' },
    beard: { look: 'beard', color: 'black' },
    sword: { icon: 'draw:sword', at: 'handRight', size: 150 },
    charm: { icon: 'draw:talisman', at: 'handLeft' },
  },
  acts: {
    shuohua: { motion: 'talk', mood: 'smug' },
    gongji: { motion: 'attack', mood: 'angry' },
    shengqi: { motion: 'angry', mood: 'angry' },
  },
});
const suitor = person('ghost', {
  idle: 'daiji',
  hair: 'short',
  wears: 'suit',
  mood: 'shy',
  slots: { rose: { icon: 'rose', at: 'handRight', size: 130 } },
  acts: { ...CHAT, bian: { motion: 'shake', mood: 'shocked', seconds: 1, loop: false, hides: ['clothes', 'rose'] } },
});

const wall = picture('window', { at: WINDOW, size: 250 });

export default conversation({
  id: 30916,
  name: '见人说人话',
  title: '帮女鬼装成活人',
  loses: { at: 1 },
  levelType: '搞笑',
  view: { at: [0, -165], width: 750 },
  bubbles: {
    zuo_talk: { at: [-170, 22], who: 'mainRole' },
    you_talk_1: { at: [170, -40], tail: 'right', who: 'ren1' },
    you_talk_2: { at: [170, 30], tail: 'right', mood: 'smug', who: 'ren2' },
    you_talk_3: { at: [170, 22], tail: 'right', mood: 'happy', who: 'ren3' },
    you_talk_4: { at: [170, 22], tail: 'right', who: 'ren4' },
    you_talk_5: { at: [170, 30], tail: 'right', mood: 'joy', who: 'ren5' },
    you_talk_6: { at: [170, 22], tail: 'right', who: 'ren6' },
    you_talk_7: { at: [170, 22], tail: 'right', mood: 'love', who: 'ren7' },
    husband_talk: { at: [170, 22], tail: 'right', mood: 'love' },
    ren0_talk: { at: [-50, 215], mood: 'smug', who: 'ren0' },
  },
  asks: 'you_talk_1',
  replies: 'zuo_talk',
  faces: { '701_1': 'shocked', '702_1': 'shocked', '703_1': 'shocked' },
  lines: {
    start: ['zuo_talk', '投胎要排队，我先装几天活人'],
    warns: ['ren0_talk', '活人不说实话，谁老实谁是诡'],
    lose: ['ren0_talk', '这么老实，一看就不是活人'],
    lose7: ['ren0_talk', '谁在喊呀，原来能抓俩'],
    bian: ['you_talk_7', '别看，我没化妆'],
    win: ['zuo_talk', '终于不用装了，做人真累'],
    win2: ['husband_talk', '房子矮是矮点，不收物业费'],
  },
  steps: [
    {
      asks: '饺子刚出锅，再吃一碗',
      replies: [
        ['吃饱了', '饱了饱了，真吃不下了', '那行，给你装两碗带走'],
        ['闻闻就行', '不用，我闻闻就饱了', '闻闻就饱，那是上供呀'],
        ['有蜡烛吗', '有蜡烛吗，我爱吃那个', '今天没人过生日呀'],
      ],
    },
    {
      asks: ['you_talk_2', '方案再改一版，今晚能行吧'],
      replies: [
        ['收到', '收到，马上改', '嗯，这态度才像话'],
        ['唐朝起没睡', '行，我从唐朝起就没睡过觉', '唐朝，那社保谁交的'],
        ['不会', '不会改，我活着的时候就不会', '死了也得改完再走'],
      ],
    },
    {
      asks: ['you_talk_3', '这条裙子，您穿着特别显白'],
      replies: [
        ['再看看', '我再看看，一会就回来', '您上回也是这么说的'],
        ['够白了', '还要白呀，我都透明了', '还真是，我看见后面的墙了'],
        ['要纸的', '有纸做的吗，烧了就能穿', '我们这是服装店'],
      ],
    },
    {
      asks: ['you_talk_4', '奇怪，你怎么没有心跳'],
      replies: [
        ['熬夜熬的', '最近老熬夜，没事的', '又是熬夜，少看点手机'],
        ['早就停了', '别找了，早就停了，凉透了', '都凉透了，你才来挂号'],
        ['忘带了', '哎呀，心落在家里了', '你一路上没觉得少点啥'],
      ],
    },
    {
      asks: ['you_talk_5', '办张年卡吧，一个月练出腹肌'],
      replies: [
        ['明天就来', '办，我明天就来练', '懂了，咱们明年见'],
        ['没有腿', '可我没有腿，练不了深蹲', '那你是怎么站着的'],
        ['一年太短', '一年太短，有五百年的吗', '五百年，我们店只开三个月'],
      ],
    },
    {
      asks: ['you_talk_6', '老同学，改天来我家吃饭呀'],
      replies: [
        ['改天一定', '一定一定，改天一定', '说好了，到时候谁也别来'],
        ['现在就去', '别改天了，现在就去', '啊，你还真来呀'],
        ['来我家吧', '来我家吧，我家在后山', '后山不是只有坟吗'],
      ],
    },
    {
      asks: ['you_talk_7', '我有房，就是矮点，得躺着住'],
      replies: [
        ['再看看', '我再看看，一会就回来', '你说人话，你是活人'],
        ['改天一定', '改天吧，改天一定', '妈耶，有活人呀'],
        ['收到', '收到，我回去想想', '救命呀，这里有个活人'],
      ],
      deed: '巧了，我也是躺着住的',
      tips: '长按穿西装的男人，|拖动玫瑰到棺材',
    },
  ],
  vain: { mainRole: { moveBox_7: ['zuo_talk', '花都扔了，他准是害羞了'] } },
  game: {
    scene: group({
      scene1: group({
        room: picture(backdrop('livingRoom')),
        ren1: figure(
          person('oldWoman', {
            idle: 'daiji',
            slots: { food: { icon: 'draw:dumplings', at: 'handRight' } },
            acts: CHAT,
          }),
          GUEST,
        ),
      }),
      scene2: group(
        { room: picture(backdrop('office')), ren2: figure(person('boss', { idle: 'daiji', acts: CHAT }), GUEST) },
        { hidden: true },
      ),
      scene3: group(
        {
          room: picture(backdrop('room')),
          wall,
          rack: picture('clothesRack', { stands: [40, -330] }),
          ren3: figure(
            person('mother', {
              idle: 'daiji',
              hair: 'bun',
              slots: { dress: { icon: 'dress', at: 'handRight', size: 150 } },
              acts: CHAT,
            }),
            GUEST,
          ),
        },
        { hidden: true },
      ),
      scene4: group(
        { room: picture(backdrop('hospital')), ren4: figure(person('doctor', { idle: 'daiji', acts: CHAT }), GUEST) },
        { hidden: true },
      ),
      scene5: group(
        {
          room: picture(backdrop('gym')),
          glass: picture('window', { at: [-122, 216], size: [485, 470] }),
          runs: picture('treadmill', { stands: [-185, -263], scale: 1.05, opacity: 170 }),
          ren5: figure(person('athlete', { idle: 'daiji', acts: CHAT }), GUEST),
        },
        { hidden: true },
      ),
      scene6: group(
        {
          room: picture(backdrop('room', 'evening')),
          wall,
          door: picture('door', { stands: [60, -225] }),
          ren6: figure(person('woman', { idle: 'daiji', acts: CHAT }), GUEST),
        },
        { hidden: true },
      ),
      scene7: group(
        {
          room: picture(backdrop('restaurant', 'night')),
          coffin: picture('coffin', { stands: [190, -465], hidden: true }),
          ren7: figure(suitor, GUEST),
          imgNode: group({
            longBox_7: touched([200, 430], { at: [190, -250] }),
            moveBox_7: carried('icon:rose', { at: [20, -420], size: 100, hidden: true }),
          }),
        },
        { hidden: true },
      ),
    }),
    endPage: group(
      {
        home: picture(backdrop('hauntedHouse', 'night')),
        bed: picture(drawProp('coffin', { open: 1 }), { stands: [-10, -330] }),
        husband: figure(person('ghost', { idle: 'daiji', hair: 'short', mood: 'love', acts: CHAT }), GUEST),
      },
      { hidden: true },
    ),
    window_box: window([225, 215], { ren0: figure(hunter, { at: [400, -330], scale: 0.8 }) }, { at: WINDOW }),
    mainRole: figure(ghost, { at: [-180, -465], scale: 0.88, opacity: 215 }),
  },
});
