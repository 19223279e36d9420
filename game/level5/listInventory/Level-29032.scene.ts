// Grandmother's biscuit tin stands behind twenty-three traps. A boy gets past them all, and finds needle and thread.
// On the sewing box beside him is written that there are no biscuits in it.

import { dot, group as layers, line, oval, rect, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import {
  area,
  artOf,
  backdrop,
  collage,
  component,
  figure,
  group,
  picture,
  shadowless,
  words,
} from '../../../workshop/kit/index.ts';
import { toolJobScene } from './toolJob.scene.ts';

/**
 * Marks what waits for its moment. The cotton at after_8 is hidden inside before_9, which is in
 * sight from the start: step 8 brings the cotton out, and step 9 takes it away together with the
 * cord and the bells.
 */
const hidden = true;
/**
 * The lid is painted over the body and under the yellow label. The second function fixes the frame
 * at 172 by 84, which is the body with a straight lid on it. A lid that is turned sticks out of
 * this frame, and if the frame were measured from the drawing, the tin could change its size or
 * place when step 23 swaps one picture for the other.
 */
const closed = (lid: string) =>
  drawing(
    () =>
      rect(-80, -70, 160, 70, '#2f67b8', 14) +
      lid +
      rect(-40, -50, 80, 34, '#ffd04a', 16) +
      line('-24,-34 24,-34', '#b8862a', 6),
    () => ({ x: -86, y: -84, width: 172, height: 84 }),
  );
/**
 * Kept as a plain piece of drawing, so that it can be put on straight or turned about its left
 * end. By 11 degrees its right end, 166 away, rises by about 32. Its left edge, top and width are
 * repeated in the frame of closed, so they have to be changed in both places.
 */
const LID = rect(-86, -84, 172, 26, '#4a8fe0', 10);
/**
 * On show until the spoon of step 23 has been at it, and then the pried one takes its place on the
 * same spot.
 */
const tin = closed(LID);
/** One side of its lid is up. */
const pried = closed(rect(-74, -72, 148, 16, '#1f3f73', 6) + layers('rotate(-11 -80 -70)', LID));
/**
 * Drawn without closed, since it has neither lid nor label. The dark strip is painted after the
 * body and reaches from -84 to -64, so it looks like the inside seen over the rim. Needle and
 * thread are placed at 96 and 92, just above that rim.
 */
const open = drawing(() => rect(-80, -70, 160, 70, '#2f67b8', 14) + rect(-74, -84, 148, 20, '#1f3f73', 8));
/**
 * A function and not a constant, so the icon is looked up when the callback of sewingBox runs.
 */
const biscuit = () => {
  const { x, y, width, height } = artOf('icon:cookie').box();
  // The transforms work from right to left: the middle of the icon goes to zero, then it is scaled
  // to a width of 52, then it is moved to 34, -70. An icon of 100 by 80 is scaled by 0.52 and
  // reaches from about -91 to -49. The box begins at -58 and is painted later, so it hides the
  // lower end and the rest peeps out. The width must not be 0, because it is divided by.
  return layers(
    `translate(34 -70) scale(${52 / width}) translate(${-x - width / 2} ${-y - height / 2})`,
    artOf('icon:cookie').svg(),
  );
};
/** It stands where everybody sees it, and doesn't shut: a biscuit peeps out. */
const sewingBox = drawing(
  () =>
    biscuit() +
    rect(-62, -58, 124, 58, '#c98a4a', 10) +
    [-40, -14, 12, 38].map(x => line(`${x - 10},-50 ${x + 10},-8`, '#a86f36', 5)).join('') +
    shape('-68,-56 -64,-74 58,-92 66,-74', '#e8657a') +
    dot(-30, -84, 6, '#ffffff') +
    line('-30,-84 -22,-112', '#8d9db8', 4) +
    oval(80, -3, 7, 3, '#b97a3a') +
    oval(94, -3, 4, 2, '#b97a3a'),
);
/**
 * This is what the tool called pot looks like, and the boy wears it after step 15. It is also what
 * covers the owl after step 24, so one drawing serves the right use and the wrong one. The brim
 * comes last and hides the lower edge of the shell, standing out 12 on either side.
 */
const HELMET = drawing(
  () =>
    shape('-64,0,0.2 -60,-46 -32,-78 32,-78 60,-46 64,0,0.2', '#e8304f') +
    rect(-9, -80, 18, 70, '#ff8f9f', 8) +
    rect(-76, -10, 152, 18, '#b8203c', 9),
);
/** One of the floor, which tells on everybody. */
const board = drawing(
  () => rect(-95, -17, 190, 34, '#c08a55', 5) + line('-88,-6 -34,-3', '#9a6a3c', 3) + line('32,6 88,3', '#9a6a3c', 3),
);
/** … and now keeps silent. */
const oiled = drawing(
  () => oval(0, 0, 74, 12, '#ffd04a', 'opacity=".6"') + oval(-30, 4, 16, 4, '#ffffff', 'opacity=".8"'),
);
/**
 * The place is counted from the picture that the sign is a label of, and not from the scene. The
 * sewing box, the picture frame and the plank have one each.
 */
const sign = (text: string, at: readonly [number, number]) =>
  words(text, { letters: 25, color: '#ffffff', rim: '#7a4a2a', rimWidth: 6 }, { at });
/**
 * Both hands wear this same drawing. An object can't have the same key twice, so the second slot
 * is called after_22b, and both belong to step 22. The cuff is drawn last, over the lower edge of
 * the hand.
 */
const mitten = drawing(
  () => dot(0, 0, 22, '#9b59d0') + dot(-18, 6, 9, '#9b59d0') + rect(-16, 16, 32, 12, '#7a3fb0', 5),
);
/** Blue, as he wears them. */
const SOCKS = collage(['sock', -20, 4, 92], ['sock', 20, -4, 92]);
/**
 * The player drags this one, and it hangs at after_11 on the very spot of the frame, 198, 232.
 * There it has size 62 against 84 for the frame, so the frame stays visible around it.
 */
const MY_PHOTO = drawProp('photo', { people: ['#7a4a2e'] });
/**
 * Shared by the owl and the two bells. The bells go with before_9 when the cord is cut, but the
 * owl has no such condition and goes on swinging under the towel, which has no motion of its own.
 */
const swings = component('NodeAnimation', { motion: 'swing', size: 12, seconds: 1.2 });

/**
 * Socks, helmet and gloves are slots of his, so they move with him when he sneaks. Steps 6, 15 and
 * 22 also name boySk in their onto, which lets the player put these things straight on him. The
 * gloves are two slots, one for each hand.
 */
const boy = person('boy', {
  mood: 'hungry',
  slots: {
    after_6: { look: 'longSocks', color: 'sky', hidden },
    after_15: { icon: HELMET, at: 'head', size: 128, dy: 50, hidden },
    after_22: { icon: mitten, at: 'handRight', size: 46, hidden },
    after_22b: { icon: mitten, at: 'handLeft', size: 46, hidden },
  },
  acts: {
    while_each: { motion: 'sneak', mood: 'smug' },
    at_lose: { motion: 'still', mood: 'shocked' },
    at_win: { motion: 'still', mood: 'shocked' },
  },
});
/**
 * She comes at win2 with two biscuits beside her, after the boy has found the needle and thread.
 * Her single act needs no cue, since the group around her is hidden until then.
 */
const grandma = person('oldWoman', {
  mood: 'smug',
  slots: { glasses: { look: 'glasses' } },
  acts: { animation: { motion: 'handsOnHips', mood: 'smug' } },
});

/**
 * A second figure for the lost game, because here she holds a biscuit and eats. The bubble talk2
 * names both after_lose and granny as its speakers. Its place under goes follows whichever is
 * there: 45, 90 for this one, who is at x 40, and -285, 60 for the other, who is at x -285.
 */
const eating = person('oldWoman', {
  mood: 'smug',
  slots: { glasses: { look: 'glasses' }, biscuit: { icon: 'cookie', at: 'handRight', size: 80 } },
  acts: { animation: { motion: 'eat', mood: 'smug' } },
});

/**
 * Several short chains run side by side: 1 to 5 for dog and marbles, 6 and 7, 8 and 9, 13 to 15,
 * 16 to 18, 20 and 21. The others wait for nothing. Two wrong moves are accepted and spoil the
 * game later: 24 puts the helmet on the owl and ends 10 and 15, and 25 lays the socks before the
 * cupboard and ends 6, 13, 14 and 15. Steps 30 to 33 then take the tools that have lost their
 * step. After 24, for example, the towel still goes to the owl, but by 30 and not by 10.
 */
export default toolJobScene({
  id: 29032,
  name: '连环机关阵',
  title: '闯过机关，拿到饼干盒',
  loses: { at: 5, back: 'mistake' },
  levelType: '动脑',
  view: { at: [0, -90], width: 740 },
  bubbles: {
    talk1: { at: [-235, -70], who: 'boySk' },
    talk2: { at: [-200, 60], who: ['after_lose', 'granny'] },
  },
  goes: { win: { talk1: [10, 135] }, win2: { talk2: [-285, 60] }, lose: { talk2: [45, 90] } },
  lines: {
    start: ['talk1', '奶奶出门了，饼干盒在柜顶'],
    start2: ['talk1', '她装了机关，这次我有准备'],
    no_1: ['talk1', '狗盯着我呢，先送点礼'],
    no_2: ['talk1', '狗吃饱了，地上凉得它直抖'],
    no_3: ['talk1', '狗还醒着，一步都别想'],
    no_4: ['talk1', '一地弹珠，先扫到一边'],
    no_6: ['talk1', '鞋底一踩就响，先套袜子'],
    no_8: ['talk1', '直接剪，它会叮当到明天'],
    no_13: ['talk1', '够不着，得有个能爬的'],
    no_14: ['talk1', '底下是硬地板，摔过一回'],
    no_16: ['talk1', '第一把锁还没开呢'],
    no_17: ['talk1', '还有一把锁没开'],
    no_20: ['talk1', '前面有个老鼠夹，它也饿'],
    lift_socks: ['talk1', '地板会叫，我的脚得穿厚点'],
    not_25: ['talk1', '狗有四只脚，一双不够穿'],
    ends_24: ['talk1', '头盔给猫头鹰了，我的头咋办'],
    ends_25: ['talk1', '袜子铺地上，梯子都站不住'],
    wish_7: ['talk1', '写着吱的那块地板，一踩就告状'],
    wish_10: ['talk1', '猫头鹰老盯着我，浑身发毛'],
    wish_11: ['talk1', '乖孩子的相框，咋空着'],
    wish_22: ['talk1', '奶奶会验指纹，她也看那部剧'],
    wish_23: ['talk1', '盒盖咬得死紧，指甲抠不动'],
    lose: ['talk2', '动静这么大，饼干归我了'],
    win: ['talk1', '怎么是针线，饼干呢'],
    win2: ['talk2', '盒上写着没有，你还真信'],
  },
  vain: {
    sewing: ['talk1', '写着没有呢，奶奶从不骗人'],
    else: ['talk1', '等等，奶奶会怎么想'],
    before_3: { dogArea: { socks: 'not_25', brought: ['talk1', '它不要这个，要吃好还得睡好'] } },
    before_8: {
      bells: {
        oil: ['talk1', '上了油，它唱得更欢了'],
        brought: ['talk1', '先别碰，一张嘴全楼都听见'],
      },
    },
    before_10: {
      owl: { quilt: ['talk1', '小毯子留给狗，它怕冷'], brought: ['talk1', '它瞪我，瞪得我想写检讨'] },
    },
    before_17: { locks: { brought: ['talk1', '第二把写着，密码是你老忘的那天'] } },
    before_18: { locks: { oil: ['talk1', '滑是滑了，还是不认识我'] } },
    top: { broom: ['talk1', '太大了，一扫全下来找我'] },
    brought: ['talk1', '这个不行，机关认识它'],
  },
  tools: {
    bone: ['icon:bone', '骨头'],
    quilt: ['quilt', '小毯子'],
    song: ['icon:radio', '摇篮曲'],
    broom: ['icon:broom', '扫把'],
    sack: ['sack', '口袋'],
    socks: [SOCKS, '厚袜子'],
    oil: ['oilBottle', '香油'],
    scissors: ['icon:scissors', '剪刀'],
    cotton: [drawProp('foam', { color: '#ffd9e6' }), '棉花'],
    cloth: ['towel', '毛巾'],
    photo: [MY_PHOTO, '我的照片'],
    stool: ['ladder', '梯子'],
    books: ['yogaMat', '软垫子'],
    pot: [HELMET, '头盔'],
    fan: ['icon:folding-hand-fan', '扇子'],
    hairpin: ['hairpin', '发簪'],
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
    { id: 1, takes: 'bone', onto: 'dogArea', says: ['talk1', '它收礼，那就好说了'] },
    { id: 2, takes: 'quilt', onto: 'dogArea', after: 1, says: ['talk1', '盖好，做个好梦'] },
    { id: 3, takes: 'song', onto: 'dogArea', after: 2, says: ['talk1', '它睡了，我也差点睡了'] },
    { id: 4, takes: 'broom', onto: 'floor', works: 'rub', after: 3, says: ['talk1', '一地弹珠，全是我去年丢的'] },
    { id: 5, takes: 'sack', onto: 'floor', after: 4, says: ['talk1', '装走，一颗都不留给奶奶'] },
    { id: 6, takes: 'socks', onto: ['floor', 'boySk'], says: ['talk1', '奶奶补的，怎么一股饼干味'] },
    { id: 7, takes: 'oil', onto: 'floor', works: 'pour', after: 6, says: ['talk1', '这块地板会叫，喂它点油'] },
    { id: 8, takes: 'cotton', onto: 'bells', says: ['talk1', '铃铛嘴堵上，唔唔'] },
    { id: 9, takes: 'scissors', onto: 'bells', works: 'dab', after: 8, says: ['talk1', '咔，线断了，没人知道'] },
    { id: 10, takes: 'cloth', onto: 'owl', says: ['talk1', '蒙住眼睛，它还在转头'] },
    { id: 11, takes: 'photo', onto: 'owl', says: ['talk1', '挂张照片作证，我一直很乖'] },
    { id: 12, takes: 'feather', onto: 'top', works: 'dab', says: ['talk1', '盖子上有粉，扫开，待会儿扫回去'] },
    { id: 13, takes: 'stool', onto: ['step', 'locks', 'top'], says: ['talk1', '梯子锁好了，奶奶教的'] },
    { id: 14, takes: 'books', onto: 'step', after: 13, says: ['talk1', '垫子铺底下，上回屁股提的意见'] },
    { id: 15, takes: 'pot', onto: ['step', 'boySk'], after: 14, says: ['talk1', '头盔戴好，偷吃也要安全'] },
    { id: 16, takes: 'hairpin', onto: 'locks', works: 'shake', says: ['talk1', '第一把，电视剧没骗我'] },
    { id: 17, takes: 'birthday', onto: 'locks', after: 16, says: ['talk1', '第二把，密码，奶奶永远十八'] },
    { id: 18, takes: 'magnet', onto: 'locks', works: 'dab', after: 17, says: ['talk1', '第三把，钥匙自己飞出来'] },
    { id: 19, takes: 'fan', onto: 'top', works: 'shake', says: ['talk1', '面粉陷阱，吹走，阿，忍住'] },
    { id: 20, takes: 'cheese', onto: 'top', says: ['talk1', '老鼠夹前面，老鼠先请'] },
    { id: 21, takes: 'stick', onto: 'top', works: 'hit', after: 20, says: ['talk1', '啪，夹住了，棍子替我疼'] },
    { id: 22, takes: 'glove', onto: ['top', 'boySk'], says: ['talk1', '不留指纹，电视剧第八集'] },
    { id: 23, takes: 'spoon', onto: 'top', works: 'shake', says: ['talk1', '盖子撬松了，待会儿一掀就开'] },
    {
      id: 24,
      extra: true,
      takes: 'pot',
      onto: 'owl',
      ends: [10, 15],
      errorTips: '您已游戏失败，不能拖动头盔到猫头鹰钟',
      says: ['talk1', '扣住了，它在里面咕咕，有回音'],
    },
    {
      id: 25,
      after: 3,
      extra: true,
      takes: 'socks',
      onto: 'step',
      ends: [6, 13, 14, 15],
      errorTips: '您已游戏失败，不能拖动厚袜子到柜子前',
      says: ['talk1', '铺好了，滑溜溜的'],
    },
    { id: 30, extra: true, takes: 'cloth', onto: 'owl', after: 24, says: ['talk1', '头盔太滑，毛巾掉柜子后面了'] },
    {
      id: 31,
      extra: true,
      takes: 'stool',
      onto: ['step', 'locks', 'top'],
      after: 25,
      says: ['talk1', '梯子踩着袜子溜了'],
    },
    { id: 32, extra: true, takes: 'books', onto: 'step', after: 25, says: ['talk1', '垫子也溜了，比我跑得快'] },
    { id: 33, extra: true, takes: 'pot', onto: 'step', after: 25, says: ['talk1', '头盔滑得最远，还转圈'] },
  ],
  game: {
    kitchen: picture(backdrop('kitchen')),
    sewing: picture(sewingBox, { stands: [-130, -44], size: 150 }, { label: sign('没有饼干', [-12, -24]) }),
    cabinet: picture('cupboard', { stands: [170, -335], size: [270, 300] }),
    goal: group(
      {
        before_win: group({
          before_23: picture(tin, { stands: [0, 0] }),
          after_23: picture(pried, { stands: [0, 0], hidden }),
        }),
        after_win: group(
          {
            box: picture(open, { stands: [0, 0] }),
            needle: picture('icon:sewing-needle', { at: [-30, 96], size: 84 }),
            thread: picture('icon:thread', { at: [40, 92], size: 80 }),
          },
          { hidden },
        ),
      },
      { at: [170, -36] },
    ),
    before_12: picture('dust', { at: [218, 48], size: 120, opacity: 190 }),
    before_19: picture('dust', { at: [124, 48], size: 120, opacity: 190 }),
    before_21: picture('icon:mouse-trap', { stands: [70, -40], size: 74 }),
    from20to21: group(
      {
        lure: picture('icon:cheese-wedge', { stands: [70, -26], size: 40 }),
        guest: picture('icon:mouse', { stands: [0, -40], size: 64, scale: [-1, 1] }),
      },
      { hidden },
    ),
    before_18: group({
      before_16: picture('icon:locked', { at: [110, -160], size: 62 }),
      before_17: picture('icon:locked-with-key', { at: [175, -170], size: 62 }),
      lock3: picture('icon:locked-with-pen', { at: [238, -160], size: 62 }),
    }),
    clock: picture('wallClock', { at: [70, 255], size: 150 }),
    bird: picture('icon:owl', { at: [70, 255], size: 100, has: [swings] }),
    after_10: picture('towel', { at: [70, 262], size: 94, hidden }),
    frame: picture('pictureFrame', { at: [198, 232], size: 84 }, { label: sign('乖孩子', [0, -46]) }),
    after_11: picture(MY_PHOTO, { at: [198, 232], size: 62, hidden }),
    after_24: picture(HELMET, { at: [70, 285], size: 170, hidden }),
    after_25: picture(SOCKS, { at: [20, -325], size: 90, hidden }),
    before_9: group({
      cord: picture(
        drawing(() => line('-10,0 120,22 230,22 350,0', '#8a2f4a', 6)),
        { at: [170, 156] },
      ),
      b1: picture('icon:bell', { at: [110, 126], size: 56, has: [swings] }),
      b2: picture('icon:bell', { at: [240, 126], size: 56, has: [swings] }),
      after_8: group(
        {
          plug1: picture(drawProp('foam', { color: '#ffd9e6' }), { at: [110, 102], size: 50 }),
          plug2: picture(drawProp('foam', { color: '#ffd9e6' }), { at: [240, 102], size: 50 }),
        },
        { hidden },
      ),
    }),
    plank: picture(
      shadowless(board),
      { at: [-70, -392], size: 190 },
      { before_7: sign('吱', [0, 0]), after_7: picture(oiled, { hidden }) },
    ),
    before_4: group({
      m1: picture('icon:blue-circle', { at: [-80, -325], size: 34 }),
      m2: picture('icon:red-circle', { at: [-20, -310], size: 34 }),
      m3: picture('icon:green-circle', { at: [30, -328], size: 34 }),
      m4: picture('icon:yellow-circle', { at: [-130, -312], size: 34 }),
    }),
    from4to5: group(
      {
        m5: picture('icon:blue-circle', { at: [-80, -345], size: 34 }),
        m6: picture('icon:red-circle', { at: [-52, -345], size: 34 }),
        m7: picture('icon:green-circle', { at: [-24, -345], size: 34 }),
        m8: picture('icon:yellow-circle', { at: [-52, -322], size: 34 }),
      },
      { hidden },
    ),
    before_3: group({
      guard: picture('dog', { stands: [-40, -290], size: 170 }),
      after_1: picture('icon:bone', { stands: [48, -300], size: 60, hidden }),
      after_2: picture('quilt', { at: [-58, -205], size: [110, 84], hidden }),
    }),
    after_14: picture('yogaMat', { stands: [20, -365], size: 150, hidden }),
    after_13: picture('ladder', { stands: [0, -345], size: 150, hidden }),
    after_3: group(
      {
        sleeper: picture(drawProp('dog', { mood: 'asleep' }), { stands: [270, -385], size: 130 }),
        blanket: picture('quilt', { at: [258, -363], size: [100, 48] }),
        z: picture('zzz', { at: [335, -290], size: 60 }),
      },
      { hidden },
    ),
    boySk: figure(boy, { at: [-235, -345], scale: 0.7 }),
    after_win2: group(
      {
        granny: figure(grandma, { at: [-285, -345], scale: 0.9 }),
        treat1: picture('icon:cookie', { at: [-150, 52], size: 60 }),
        treat2: picture('icon:cookie', { at: [-108, 58], size: 54 }),
      },
      { hidden },
    ),
    after_lose: figure(eating, { at: [40, -345], scale: 0.9, hidden }),
    dogArea: area([230, 200], { at: [-40, -230] }),
    floor: area([330, 130], { at: [-40, -300] }),
    bells: area([360, 80], { at: [175, 140] }),
    owl: area([270, 140], { at: [120, 250] }),
    step: area([230, 260], { at: [20, -230] }),
    locks: area([250, 130], { at: [175, -165] }),
    top: area([250, 130], { at: [170, 20] }),
  },
});
