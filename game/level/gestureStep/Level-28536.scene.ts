// A woman who packs sardines fights her way onto the underground. She has a seat at last, and it's the terminus. Her factory is at the
// second stop, where she was pushed out and fought her way in again: the platform said so.

import { line, shape } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { area, collage, figure, group, picture, story, window, words } from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';

const hidden = true;
const block = (color: string, size: readonly [number, number], at: readonly [number, number]) =>
  picture(ground(color, { size }).art!, { at, size });

/** Written on the platform. */
const stop = (number: string, near: string, isHidden = false) =>
  words(`${number}  ${near}`, { letters: 40, color: '#ffffff' }, { at: [0, -585], hidden: isHidden });

const gymSuit = drawing(
  () =>
    shape('-44,0,0 44,0,0 50,66,0 8,66,0 0,34,0 -8,66,0 -50,66,0', '#36487f') +
    shape(
      '-30,-70,0 -12,-62 12,-62 30,-70,0 72,-36,0 54,-12,0 42,-24,0 46,16,0 -46,16,0 -42,-24,0 -54,-12,0 -72,-36,0',
      '#ff7fae',
    ) +
    line('-40,-14 40,-14', '#ffa347', 7) +
    line('-42,4 42,4', '#ffa347', 7),
  () => ({ x: -76, y: -74, width: 152, height: 144 }),
);

const her = person('woman', {
  hair: 'ponytail',
  wears: 'blouseAndSkirt',
  color: 'navy',
  shoes: 'none',
  slots: {
    xie: { shoes: 'heels', color: 'red' },
    bao: { icon: 'handbag', at: 'handLeft', size: 110 },
    tiaofu: { wear: 'playsuit', color: 'pink', hidden },
    baozi: { icon: 'draw:steamedBun', at: 'handRight', size: 80, hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'worried' },
    jian: { motion: 'push', mood: 'angry' },
    at_jin2: { motion: 'push', mood: 'shy' },
    at_2: { pose: 'crouch', mood: 'smug' },
    chi: { motion: 'eat', mood: 'joy', shows: ['baozi'] },
    han: { motion: 'shout', mood: 'smug' },
    at_win2: { motion: 'scared', mood: 'shocked' },
  },
});
const rider = (kind: 'man' | 'clerk' | 'mother' | 'oldMan', color: 'teal' | 'orange' | 'purple' | 'grey') =>
  person(kind, {
    color,
    acts: {
      animation: { motion: 'idle', mood: 'bored' },
      xun: { motion: 'coverEyes', mood: 'disgusted' },
      pao: { motion: 'run', mood: 'scared' },
    },
  });

export default story({
  id: 28536,
  name: '挤不上的地铁',
  title: '帮她挤上早高峰地铁',
  levelType: '动脑',
  view: { at: [0, -60], width: 740 },
  bubbles: {
    nv_talk: { at: [-210, 90] },
    zuo_talk: { at: [70, 150] },
    che_talk: { at: [40, 150], who: 'ck6' },
    yuan_talk: { at: [200, 170], tail: 'right' },
    lin_talk: { at: [270, -70], tail: 'right', who: 'lin' },
  },
  sounds: { men: { sound: 'door' } },
  lines: {
    start: ['nv_talk', '我是装罐头的，都没见过这么挤的'],
    start2: ['nv_talk', '站一早上了，脚在鞋里都熟了'],
    not_5: ['nv_talk', '灯先亮着，我还没挤上去呢'],
    zhan2: ['nv_talk', '下车的把我也带下来了，得叠小点'],
    zhan3: ['nv_talk', '脚晾凉了，没人躲我了，还饿着'],
    zhan4: ['nv_talk', '这一站，行李把门堵上了'],
    jin2: ['nv_talk', '对不起，是我的脚，借过借过'],
    zhan5: ['nv_talk', '又把我挤下来了，那灯要是坏了多好'],
    zhan6: ['zuo_talk', '有座了，我眯会儿，到站喊我'],
    win: ['yuan_talk', '美女，终点站到了'],
    win2: ['nv_talk', '我上班的罐头厂，在第二站呀'],
    win3: ['yuan_talk', '您在那儿下来过，又挤上去了'],
  },
  vain: {
    lin: ['lin_talk', '韭菜馅的，你看我身边多宽敞'],
    before_1: { DSlide1: ['nv_talk', '鞋紧，得往下蹬'] },
    USlide2: ['nv_talk', '拉链在上头，往上一提就开'],
    before_4: {
      DSlide4: ['che_talk', '箱子往下放放，它压着我脚呢'],
      RSlide4: ['che_talk', '背包往右甩，左边是我的肚子'],
    },
    before_5: { longClick5: ['nv_talk', '开关松，得按住了'] },
    after_5: { move6: ['zuo_talk', '还没到站台呢，接着拉'], else: ['zuo_talk', '叫不醒，得用拉的'] },
    nv: {
      move12: ['nv_talk', '穿上它，我一个人占三个人的地'],
      move13: ['nv_talk', '抹完，他们全凑过来闻了'],
      brought: ['nv_talk', '这个没用，我得变小'],
    },
    else: ['nv_talk', '太挤了，里面的人脚都没处放'],
  },
  steps: [
    { id: 1, tips: '下滑脱鞋', says: ['che_talk', '谁带咸鱼上车了'] },
    { id: 2, tips: '上滑包包，|拖动体操服给女人', says: ['nv_talk', '我练过，能折成一个包'] },
    { id: 3, tips: '拖动旁边人早餐给到女人', says: ['che_talk', '先咸鱼后韭菜，这节车厢归她了'] },
    {
      id: 4,
      tips: '下滑女孩的行李，|右滑男孩的大背包',
      says: [
        ['che_talk', '松快点了，我一只脚落地了'],
        ['che_talk', '另一只也落地了，快进来'],
      ],
    },
    { id: 5, tips: '长按车内顶部的灯', says: ['nv_talk', '车坏了，大家快下车'] },
    { id: 6, tips: '拖动女人到车外', says: ['nv_talk', '别拉我，我再坐一站'] },
  ],
  game: {
    qiang: block('#e4ebf3', [800, 1800], [0, 0]),
    zhuan: block('#cbd8e8', [800, 8], [0, 560]),
    dai: block('#3f78e0', [800, 60], [0, 410]),
    chexiang: group({
      shen: block('#dfe6f2', [800, 640], [0, -30]),
      lan: block('#3f78e0', [800, 46], [0, -250]),
      ding: block('#b8c4da', [800, 26], [0, 280]),
      chuang1: block('#bfe3ff', [130, 170], [-290, 60]),
      chuang2: block('#bfe3ff', [130, 170], [320, 60]),
    }),
    kou: window(
      [400, 560],
      {
        li: block('#f6ecd4', [400, 560], [0, 0]),
        gan: block('#c9ced9', [12, 560], [-70, 0]),
        yizi: picture('bench', { stands: [40, -262], size: 300 }),
        ck5: figure(rider('oldMan', 'teal'), { at: [-60, -205], scale: 0.84 }),
        ck6: figure(rider('clerk', 'purple'), { at: [30, -190], scale: 0.82 }),
        ck7: figure(rider('man', 'orange'), { at: [130, -195], scale: 0.82 }),
        ck1: figure(rider('man', 'teal'), { at: [-120, -250], scale: 0.8 }),
        ck2: figure(rider('oldMan', 'grey'), { at: [130, -250], scale: 0.82 }),
        ck3: figure(rider('mother', 'purple'), { at: [-40, -272], scale: 0.8 }),
        ck4: figure(rider('clerk', 'orange'), { at: [60, -280], scale: 0.8 }),
        men1: block('#8fa6cc', [200, 560], [-300, 0]),
        men2: block('#8fa6cc', [200, 560], [300, 0]),
      },
      { at: [40, -50] },
    ),
    hei: picture(ground('#1b1640', { size: [400, 560] }).art!, {
      at: [40, -50],
      size: [400, 560],
      opacity: 110,
      hidden,
    }),
    tai: block('#8f94a8', [800, 400], [0, -530]),
    xian: block('#ffd24a', [800, 14], [0, -352]),
    scene: group({
      longClick5: picture('icon:light-bulb', { at: [40, 204], size: 76, angle: 180 }),
      zhan_1: stop('第一站', '洗脚城'),
      zhan_2: stop('第二站', '罐头厂', hidden),
      zhan_3: stop('第三站', '菜市场', hidden),
      zhan_4: stop('第四站', '火车站', hidden),
      zhan_5: stop('第五站', '灯具城', hidden),
      lin: figure(person('oldMan', { acts: { animation: { motion: 'idle', mood: 'happy' } } }), {
        at: [285, -450],
        scale: 0.8,
        hidden,
      }),
      move3: picture('steamedBun', { at: [222, -282], size: 104, hidden }),
      nvhai: figure(person('girl', { acts: { animation: { motion: 'idle', mood: 'happy' } } }), {
        at: [-88, -350],
        scale: 0.72,
        hidden,
      }),
      nanhai: figure(person('boy', { view: 'back', hair: 'short', hairColor: 'black' }), {
        at: [120, -350],
        scale: 0.72,
        hidden,
      }),
      DSlide4: picture('suitcase', { at: [12, -262], size: 165, hidden }),
      RSlide4: picture('icon:backpack', { at: [120, -240], size: 124, hidden }),
      move6: group(
        {
          zuo: figure(
            person('woman', {
              hair: 'ponytail',
              wears: 'playsuit',
              color: 'pink',
              shoes: 'none',
              pose: 'sit',
              acts: { animation: { motion: 'idle', mood: 'joy' }, at_zhan6: { motion: 'idle', mood: 'asleep' } },
            }),
            {
              at: [0, -190],
              scale: 0.85,
            },
          ),
        },
        { at: [70, -110], size: [170, 360], hidden },
      ),
      after_zhan6: words('终点站', { letters: 44, color: '#ffffff', rim: '#2a57ad' }, { at: [0, 358], hidden }),
      xiezi: picture(collage(['icon:high-heeled-shoe', 0, 0, 70], ['icon:high-heeled-shoe', 62, 14, 70, 20]), {
        at: [-190, -505],
        hidden,
      }),
      nv: figure(her, { at: [-230, -450], scale: 0.9 }),
      chouqi: picture('stink', { at: [-170, -405], size: 110, hidden }),
      DSlide1: area([170, 120], { at: [-230, -430] }),
      USlide2: area([140, 150], { at: [-305, -265], hidden }),
      move2: picture(gymSuit, { at: [-300, -150], size: 120, hidden }),
      move12: picture('icon:coat', { at: [-95, -440], size: 130, hidden }),
      move13: picture('icon:lotion-bottle', { at: [95, -410], size: 90, hidden }),
      zhantai: area([740, 260], { at: [0, -490], hidden }),
    }),
    yuan: figure(
      person('man', {
        wears: 'suit',
        color: 'navy',
        slots: { mao: { look: 'policeHat' } },
        acts: { animation: { motion: 'point', mood: 'happy' } },
      }),
      {
        at: [240, -440],
        scale: 0.9,
        hidden,
      },
    ),
  },
});
