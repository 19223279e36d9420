// Four people pose for a wedding photo, and hardly anything about them is as it should be.

import { armWith, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

const SCALE = 0.8;
const FEET = { at: [0, -205], scale: SCALE } as const;
/** People are boxes round their middles; on the ground these are so high. */
const GROUND = -110;
const body = (x: number, y = GROUND) => ({ at: [x, y], size: [170, 410] }) as const;
const shadow = (hidden = false) =>
  picture('icon:black-circle', { at: [0, -208], size: [150, 22], opacity: 60, hidden });

const groomsman = person('man', {
  wears: 'suit',
  color: 'navy',
  hair: 'spiky',
  mood: 'smug',
  idle: 'back0',
  acts: {
    back0: { pose: 'floor', view: 'back' },
    back1: { pose: 'crouch', view: 'back' },
    back2: { view: 'back' },
    front0: { motion: 'idle', pose: 'floor' },
    front1: { motion: 'idle', pose: 'crouch' },
    front2: { motion: 'idle', mood: 'happy' },
  },
});
const groom = person('groom', {
  build: 'fat',
  hair: 'balding',
  slots: {
    br_left_hair: { look: 'combedLeft', hidden: true },
    br_right_hair: { look: 'combedRight', hidden: true },
    br_mustache: { look: 'moustache', color: 'brown' },
  },
  acts: { at_win2: { motion: 'idle', mood: 'shy' } },
});
const bride = person('bride', {
  mood: 'bored',
  slots: {
    veil: { look: 'longVeil', hidden: true },
    wreath: { look: 'veilHat', hidden: true },
    b_headwear: { icon: 'crown', at: 'head', hidden: true },
    b_face2: { look: 'makeup', hidden: true },
    lips: { look: 'lipstick', hidden: true },
    b_hand: { icon: 'folding-hand-fan', at: 'handLeft', size: 90 },
    b_hand2: { icon: 'folding-hand-fan', at: 'face', size: 215, dx: 36, hidden: true },
  },
  acts: { madeUp: { motion: 'idle', mood: 'happy', shows: ['b_face2', 'lips'] } },
});
const bridesmaid = person('beauty', {
  wears: 'sundress',
  color: 'pink',
  mood: 'smug',
  slots: {
    skirt: { wear: 'wedding' },
    headwear: { icon: 'crown', at: 'head' },
    bm_hand: { icon: 'heart-hands-light', at: 'chest', size: 110 },
  },
});

export default eventScene({
  id: 22139,
  name: '婚礼合影翻车',
  title: '拍好婚礼合影',
  levelType: '找茬',
  view: { at: [0, 30], width: 740 },
  photo: true,
  bubbles: {
    groomsman_talk: { at: [-250, 120] },
    bridegroom_talk: { at: [100, 120] },
    bride_talk: { at: [-80, 120] },
    bridesmaid_talk: { at: [250, 150], tail: 'right', mood: 'happy' },
    camera_talk: { at: [95, -510], voice: 'man' },
  },
  lines: {
    start: ['camera_talk', '全村就等这张了，咋这么黑'],
    early: ['camera_talk', '现在拍，全村得笑到你俩金婚'],
    wish_4: ['camera_talk', '新郎挨着谁呢，再想想'],
    wish_5: ['camera_talk', '新郎头顶的头发，谁借走了'],
    wish_13: ['camera_talk', '我数了两遍，新娘有俩'],
    win: ['camera_talk', '坏了，镜头盖没摘'],
    win2: ['bridegroom_talk', '晚了，我憋不住了'],
  },
  vain: {
    makeup: ['bride_talk', '化妆品给我，昨晚没睡好'],
    before_shaver_on: { shaver_top: ['bridegroom_talk', '该刮的在我嘴上，先把它打开'] },
    shaver_top: ['bridegroom_talk', '该刮的在我嘴上'],
    headwear_top: ['bride_talk', '皇冠是谁的，再想想'],
    before_4: { bride_sk: ['bridegroom_talk', '你别动，我过去站'] },
    after_4: {
      after_8: { after_11: { before_5: { else: 'wish_5' }, else: ['camera_talk', '再瞅瞅，哪儿还不像结婚照'] } },
    },
    else: ['camera_talk', '谁站错了，谁拿错了，我都看见了'],
  },
  steps: [
    { id: 1, tips: '点击新郎头上的手', says: ['groomsman_talk', '十块钱一只的假手，我挑了半天'] },
    { id: 2, tips: '左滑伴郎的脸', says: ['groomsman_talk', '怪不得，我冲着墙笑了半天'] },
    { id: 3, tips: '上滑两次伴郎的身体', says: ['groomsman_talk', '蹲着是新郎求的，显他高'] },
    { id: 4, tips: '拖动新郎到新娘', says: ['bridegroom_talk', '差点跟伴娘拍成一家'] },
    { id: 5, tips: '右滑新郎左边的头发，|左滑右边的头发', says: ['bridegroom_talk', '两边借一借，中间就有了'] },
    { id: 6, tips: '上滑打开剃须刀，|拖动剃须刀到新郎的胡子', says: ['bridegroom_talk', '年轻十岁，岳父都认不出来'] },
    { id: 7, tips: '点击四次新郎的肚子', says: ['bridegroom_talk', '快拍，我憋不了多久'] },
    { id: 8, tips: '拖动伴娘头上的皇冠给新娘', says: ['bridesmaid_talk', '我就是帮她试试重不重'] },
    { id: 9, tips: '拖动化妆品给新娘', says: ['bride_talk', '这才是结婚证上那个人'] },
    { id: 10, extra: true, says: ['bride_talk', '没睡好，扇子挡一挡'] },
    { id: 11, tips: '左滑伴娘脚下的石头到新娘脚下', says: ['bride_talk', '我说她今天怎么比我高'] },
    { id: 12, tips: '点击伴娘比心的手', says: ['bridesmaid_talk', '比心，我帮她练熟了'] },
    { id: 13, tips: '下滑伴娘的婚纱', says: ['bridesmaid_talk', '婚纱，我帮她穿热了'] },
    { id: 14, extra: true, tips: '下滑新娘的扇子' },
  ],
  game: {
    hall: picture(backdrop('wedding')),
    people: group({
      stone_top: carried('stone', { stands: [270, -330], size: 130 }),
      groomsman: group(
        {
          shade: shadow(),
          gm_body: figure(groomsman, FEET),
          gm_body_box: touched([150, 300], { at: [0, -45] }),
          /** It reaches from his head on the floor to where it is when he stands. */
          gm_face: touched([130, 245], { at: [0, 97] }),
        },
        body(-270),
      ),
      bride: group(
        {
          b_stone: picture('stone', { stands: [0, -253], size: 130, hidden: true }),
          b_stone_place: area([130, 79], { at: [0, -181] }),
          bride_shadow: shadow(),
          bride_sk: figure(bride, FEET),
          b_face: area([110, 110], { at: [0, 115] }),
          b_headwear_place: area([80, 60], { at: [0, 190] }),
          b_hand_box: touched([90, 110], { at: [-70, -20] }),
          b_hand2_box: touched([120, 130], { at: [0, 110], hidden: true }),
        },
        body(-90),
      ),
      bridegroom: group(
        {
          move: area([0, 0]),
          shade: shadow(),
          gm_finger: picture(armWith('victory-hand', { sleeve: 'navy' }), { at: [56, 142], size: 72, angle: -12 }),
          groom_sk: figure(groom, FEET),
          br_body: picture('belly', { at: [0, -78], size: 132 }),
          br_move_cloth: picture('shirtFront', { at: [0, -40], size: 112 }),
          after_win2: group(
            {
              belly: picture('belly', { at: [0, -78], size: 132 }),
              shirt: picture('shirtFront', { at: [0, -40], size: 112 }),
            },
            { hidden: true },
          ),
          br_mustache_place: area([80, 50], { at: [0, 80] }),
          gm_finger_box: touched([90, 80], { at: [50, 205] }),
          br_hair_box_L: touched([70, 80], { at: [-40, 140] }),
          br_hair_box_R: touched([70, 80], { at: [40, 140] }),
          br_cloth_box: touched([120, 120], { at: [0, -70] }),
        },
        body(90),
      ),
      bridesmaid: group(
        {
          bridesmaid_shadow: shadow(true),
          bridesmaid_sk: figure(bridesmaid, FEET),
          dress_box: touched([150, 170], { at: [0, -120] }),
          bm_hand_box: touched([100, 90], { at: [0, 10] }),
          headwear_top: carried(undefined, { at: [0, 195], size: [90, 80] }),
        },
        body(270, GROUND + 33),
      ),
    }),
    cotton: picture('cloud', { at: [270, -220], size: 190, hidden: true }),
    camera: touched('icon:camera', { at: [0, -395], size: 190 }),
    photographer: figure(person('clerk', { wears: 'casual', color: 'green', view: 'back' }), {
      at: [0, -880],
      scale: 0.95,
    }),
    makeup: carried('makeup', { stands: [-260, -600], size: 130 }),
    shaver_top: group(
      {
        move: area([0, 0]),
        shaver: picture('shaver', { size: 70 }),
        shaver_on: picture(drawProp('shaver', { on: 1 }), { size: 140, hidden: true }),
      },
      { at: [250, -560], size: [110, 150] },
    ),
  },
});
