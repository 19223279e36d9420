// Grandmother's biscuit tin stands behind twenty-three traps. A boy gets past them all, and finds needle and thread.

import { line, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { toolJobScene } from './toolJob.scene.ts';

const hidden = true;
const tin = drawing(
  () =>
    rect(-80, -70, 160, 70, '#2f67b8', 14) +
    rect(-86, -84, 172, 26, '#4a8fe0', 10) +
    rect(-40, -50, 80, 34, '#ffd04a', 16) +
    line('-24,-34 24,-34', '#b8862a', 6),
);
const open = drawing(() => rect(-80, -70, 160, 70, '#2f67b8', 14) + rect(-74, -84, 148, 20, '#1f3f73', 8));
const swings = component('NodeAnimation', { motion: 'swing', size: 12, seconds: 1.2 });

const boy = person('boy', {
  mood: 'hungry',
  acts: {
    while_each: { motion: 'sneak', mood: 'smug' },
    at_23: { motion: 'jump', mood: 'joy' },
    at_win: { motion: 'still', mood: 'shocked' },
  },
});
const grandma = person('oldWoman', {
  mood: 'smug',
  slots: { glasses: { look: 'glasses' } },
  acts: { animation: { motion: 'handsOnHips', mood: 'smug' } },
});

export default toolJobScene({
  id: 29032,
  name: '连环机关阵',
  title: '闯过机关，拿到饼干盒',
  levelType: '动脑',
  view: { at: [0, -40], width: 740 },
  bubbles: { talk1: { at: [-235, 0], voice: 'boy' }, talk2: { at: [200, 110], tail: 'right', voice: 'oldWoman' } },
  lines: {
    start: ['talk1', '奶奶出门了，饼干盒在柜顶'],
    start2: ['talk1', '她装了机关，这次我有准备'],
    no_3: ['talk1', '狗还醒着，一步都别想'],
    no_6: ['talk1', '地上全是弹珠，会滑到隔壁'],
    no_9: ['talk1', '铃铛线没剪，一碰全楼都知道'],
    no_11: ['talk1', '猫头鹰钟还盯着我'],
    no_15: ['talk1', '够不着，还差一截'],
    no_18: ['talk1', '三把锁呢，一把一把来'],
    win: ['talk1', '怎么是针线，饼干呢'],
    win2: ['talk2', '饼干在针线盒里，下回动动脑子'],
  },
  vain: {
    else: [
      ['talk1', '这个不行，机关认识它'],
      ['talk1', '等等，奶奶会怎么想'],
    ],
  },
  tools: {
    bone: ['icon:bone', '骨头'],
    quilt: ['quilt', '小毯子'],
    song: ['icon:radio', '摇篮曲'],
    broom: ['icon:broom', '扫把'],
    sack: ['sack', '口袋'],
    socks: ['icon:socks', '厚袜子'],
    oil: ['oilBottle', '香油'],
    scissors: ['icon:scissors', '剪刀'],
    cotton: [drawProp('foam', { color: '#ffd9e6' }), '棉花'],
    cloth: ['towel', '毛巾'],
    photo: ['icon:framed-picture', '我的照片'],
    whistle: ['whistle', '哨子'],
  },
  tools2: {
    stool: ['chair', '椅子'],
    books: ['icon:books', '一摞书'],
    pot: ['pot', '大锅'],
    fan: ['icon:folding-hand-fan', '扇子'],
    hairpin: ['hairpin', '发夹'],
    birthday: ['icon:birthday-cake', '奶奶的生日'],
    magnet: ['icon:magnet', '磁铁'],
    feather: ['icon:feather', '羽毛'],
    cheese: ['icon:cheese-wedge', '奶酪'],
    stick: ['stick', '长棍'],
    glove: ['icon:gloves', '手套'],
    spoon: ['icon:spoon', '勺子'],
  },
  places: {
    dogArea: '给狗',
    floor: '地上',
    bells: '铃铛线',
    owl: '猫头鹰钟',
    step: '柜子前',
    locks: '锁',
    top: '柜顶',
  },
  steps: [
    { id: 1, with: 'bone', on: 'dogArea', says: ['talk1', '第一关，他收礼，好说'] },
    { id: 2, with: 'quilt', on: 'dogArea', needs: [1], says: ['talk1', '盖好，做个好梦'] },
    { id: 3, with: 'song', on: 'dogArea', needs: [2], says: ['talk1', '它睡了，我也差点睡了'] },
    { id: 4, with: 'broom', on: 'floor', works: 'rub', needs: [3], says: ['talk1', '一百颗弹珠，全是我去年丢的'] },
    { id: 5, with: 'sack', on: 'floor', needs: [4], says: ['talk1', '装走，顺便赚一百颗'] },
    { id: 6, with: 'socks', on: 'floor', needs: [5], says: ['talk1', '踩着没声，地板说痒'] },
    { id: 7, with: 'oil', on: 'floor', works: 'pour', needs: [6], says: ['talk1', '三号地板会叫，喂它点油'] },
    { id: 8, with: 'cotton', on: 'bells', needs: [7], says: ['talk1', '铃铛嘴堵上，唔唔'] },
    {
      id: 9,
      with: 'scissors',
      on: 'bells',
      works: 'dab',
      needs: [8],
      early: ['talk1', '直接剪，它会叮当到明天'],
      says: ['talk1', '咔，线断了，没人知道'],
    },
    { id: 10, with: 'cloth', on: 'owl', needs: [9], says: ['talk1', '蒙住眼睛，它还在转头'] },
    { id: 11, with: 'photo', on: 'owl', needs: [10], says: ['talk1', '给它看个乖孩子，放心了吧'] },
    { id: 13, with: 'stool', on: 'step', chapter: 2, says: ['talk1', '一条腿短，奶奶锯的'] },
    { id: 14, with: 'books', on: 'step', chapter: 2, needs: [13], says: ['talk1', '知识就是高度'] },
    { id: 15, with: 'pot', on: 'step', chapter: 2, needs: [14], says: ['talk1', '再高一锅，够着了'] },
    {
      id: 16,
      with: 'fan',
      on: 'top',
      works: 'shake',
      chapter: 2,
      needs: [15],
      says: ['talk1', '面粉陷阱，吹走，阿，忍住'],
    },
    {
      id: 17,
      with: 'hairpin',
      on: 'locks',
      works: 'shake',
      chapter: 2,
      needs: [15],
      says: ['talk1', '第一把，电视剧没骗我'],
    },
    { id: 18, with: 'birthday', on: 'locks', chapter: 2, needs: [17], says: ['talk1', '第二把，密码，奶奶永远十八'] },
    {
      id: 19,
      with: 'magnet',
      on: 'locks',
      works: 'dab',
      chapter: 2,
      needs: [18],
      says: ['talk1', '第三把，钥匙自己飞出来'],
    },
    { id: 20, with: 'cheese', on: 'top', chapter: 2, needs: [16, 19], says: ['talk1', '老鼠夹前面，老鼠先请'] },
    {
      id: 21,
      with: 'stick',
      on: 'top',
      works: 'hit',
      chapter: 2,
      needs: [20],
      says: ['talk1', '啪，夹住了，棍子替我疼'],
    },
    { id: 22, with: 'glove', on: 'top', chapter: 2, needs: [21], says: ['talk1', '不留指纹，电视剧第八集'] },
    {
      id: 12,
      with: 'feather',
      on: 'top',
      works: 'dab',
      chapter: 2,
      needs: [22],
      says: ['talk1', '盖子上有粉，扫开，待会儿扫回去'],
    },
    {
      id: 23,
      with: 'spoon',
      on: 'top',
      works: 'shake',
      chapter: 2,
      needs: [12],
      early: ['talk1', '还有机关，别急着撬盖'],
      says: ['talk1', '撬开了，饼干，我来了'],
    },
    {
      id: 24,
      trap: true,
      with: 'whistle',
      on: 'dogArea',
      errorTips: '您已游戏失败，不能拖动哨子给狗',
      warns: ['talk1', '吹哨子，狗会以为开饭了'],
      says: ['talk1', '它叫了，它把奶奶叫回来了'],
    },
  ],
  game: {
    kitchen: picture(backdrop('kitchen')),
    cabinet: picture('cupboard', { stands: [170, -335], size: [270, 300] }),
    goal: group(
      {
        before_23: picture(tin, { stands: [0, 0] }),
        after_23: picture(open, { stands: [0, 0], hidden }),
        after_win: group(
          {
            needle: picture('icon:sewing-needle', { at: [-30, 96], size: 84 }),
            thread: picture('icon:thread', { at: [40, 92], size: 80 }),
          },
          { hidden },
        ),
      },
      { at: [170, -36] },
    ),
    before_16: picture('dust', { at: [170, 50], size: 190, opacity: 190 }),
    before_19: group({
      lock1: picture('icon:locked', { at: [110, -160], size: 62 }),
      lock2: picture('icon:locked-with-key', { at: [175, -170], size: 62 }),
      lock3: picture('icon:locked-with-pen', { at: [238, -160], size: 62 }),
    }),
    before_11: picture('icon:owl', { at: [-60, 230], size: 110, has: [swings] }),
    from10to11: picture('towel', { at: [-60, 240], size: 80, hidden }),
    before_9: group({
      cord: picture(
        drawing(() => line('-300,0 -100,26 100,26 330,0', '#8a2f4a', 6)),
        { at: [0, 140] },
      ),
      b1: picture('icon:bell', { at: [-160, 112], size: 56, has: [swings] }),
      b2: picture('icon:bell', { at: [20, 108], size: 56, has: [swings] }),
    }),
    before_4: group({
      m1: picture('icon:blue-circle', { at: [-80, -325], size: 34 }),
      m2: picture('icon:red-circle', { at: [-20, -310], size: 34 }),
      m3: picture('icon:green-circle', { at: [30, -328], size: 34 }),
      m4: picture('icon:yellow-circle', { at: [-130, -312], size: 34 }),
    }),
    before_3: picture('dog', { stands: [-40, -290], size: 170 }),
    after_3: group(
      {
        sleeper: picture('dog', { stands: [-300, -348], size: 110 }),
        z: picture('zzz', { at: [-250, -230], size: 60 }),
      },
      { hidden },
    ),
    after_13: picture('chair', { stands: [20, -345], size: 120, hidden }),
    after_14: picture('icon:books', { stands: [20, -250], size: 90, hidden }),
    after_15: picture('pot', { stands: [20, -180], size: 100, hidden }),
    boySk: figure(boy, { at: [-235, -345], scale: 0.95 }),
    after_win2: figure(grandma, { at: [215, -345], scale: 0.9, hidden }),
    dogArea: area([230, 200], { at: [-40, -230] }),
    floor: area([330, 130], { at: [-40, -300] }),
    bells: area([560, 110], { at: [-30, 130] }),
    owl: area([150, 140], { at: [-60, 230] }),
    step: area([230, 260], { at: [20, -230] }),
    locks: area([250, 130], { at: [175, -165] }),
    top: area([250, 170], { at: [170, 30] }),
  },
});
