// A wedding photo at the sea, and a bridesmaid in red does all she can to be
// seen. The groom thinks it is about him; it is about whoever holds the camera.

import { person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

const FEET = { at: [0, -205], scale: 0.8 } as const;
const hidden = { hidden: true } as const;
const body = (x: number) => ({ at: [x, -110], size: [160, 410] }) as const;

const bridesmaid = person('beauty', {
  color: 'red',
  slots: {
    face: { face: 'wink' },
    face2: { face: 'happy', ...hidden },
    melon: { look: 'roundBelly', color: 'red' },
    coat: { wear: 'coat', color: 'orange', length: 0.45, ...hidden },
    veil: { look: 'longVeil' },
    wreath: { look: 'veilHat' },
  },
  acts: { inLove: { motion: 'hug', mood: 'love' } },
});
const groom = person('groom', {
  slots: {
    face: { face: 'shocked' },
    face2: { face: 'happy', ...hidden },
    crab: { icon: 'crab', at: 'feet', size: 100, dx: -16 },
  },
});
const bride = person('bride', {
  wears: 'sundress',
  color: 'white',
  slots: {
    face: { face: 'angry' },
    face2: { face: 'joy', ...hidden },
    skirt: { wear: 'wedding', ...hidden },
    veil: { look: 'longVeil', ...hidden },
    wreath: { look: 'veilHat', ...hidden },
  },
});
const groomsman = person('man', {
  wears: 'suit',
  color: 'navy',
  hair: 'curly',
  slots: {
    face: { face: 'shy' },
    face2: { face: 'happy', ...hidden },
    coat: { icon: 'draw:cloak', color: 'orange', at: 'handLeft', size: 130 },
  },
});

export default eventScene({
  id: 26171,
  name: '红衣伴娘抢镜',
  title: '别让伴娘抢了镜头',
  loses: { seconds: 120 },
  levelType: '找茬',
  view: { at: [0, 0], width: 740 },
  photo: true,
  bubbles: {
    banniang_talk: { at: [-260, 125], mood: 'happy' },
    xinlang_talk: { at: [-100, 125] },
    xinniang_talk: { at: [90, 125], tail: 'right' },
    banlang_talk: { at: [260, 125], tail: 'right' },
    love_talk: { at: [180, -15], who: 'banniang', tail: 'right', mood: 'happy' },
    shoot_talk: { at: [225, -330], who: 'sheyingshi', tail: 'right' },
  },
  lines: {
    early: ['shoot_talk', '急啥，镜头里还有不对劲的'],
    wish_1: ['shoot_talk', '镜头里有人老朝我眨眼'],
    wish_2: ['shoot_talk', '新郎的手，好像被人借走了'],
    wish_3: ['shoot_talk', '红裙子里，好像还藏了一位'],
    wish_4: ['shoot_talk', '太红了，我相机都脸红'],
    wish_5: ['shoot_talk', '新郎嘴里能停海鸥'],
    wish_6: ['shoot_talk', '地上有谁在比剪刀手'],
    wish_7: ['shoot_talk', '这是拍结婚，还是拍要债'],
    wish_8: ['shoot_talk', '我咋数出两个新娘'],
    wish_9: ['shoot_talk', '婚纱比婚假还短'],
    wish_10: ['shoot_talk', '有个男的，比新郎还害羞'],
    wish_11: ['banniang_talk', '换我站那头吧，离他近'],
    held: ['banniang_talk', '别拽，我牵着人呢'],
    '1100': ['banlang_talk', '我来挡着她，你们放心拍'],
    '1101': ['banniang_talk', '站这边好，离镜头近'],
    late: ['shoot_talk', '相机没电了，谁也别抢了'],
    win: ['shoot_talk', '拍好了，伴娘你咋还看我'],
    win2: ['love_talk', '我抢的就是镜头后面那个人'],
  },
  steps: [
    { id: 1, tips: '点击伴娘的脸', says: ['banniang_talk', '谁看新郎了，我看的是前面'] },
    { id: 2, tips: '点击伴娘和新郎牵着的手', says: ['banniang_talk', '松手就松手，反正吃过他家的了'] },
    { id: 3, tips: '下滑伴娘的肚子', says: ['banniang_talk', '他家的西瓜，吃撑了'] },
    { id: 4, tips: '拖动伴郎手里的外套给伴娘', says: ['banniang_talk', '橙色，那不是更显眼'] },
    { id: 5, tips: '点击新郎的脸', says: ['xinlang_talk', '我选新娘，刚才看的是西瓜'] },
    { id: 6, tips: '点击新郎脚上的螃蟹', says: ['xinlang_talk', '夹半天了，我以为是紧张'] },
    { id: 7, tips: '点击新娘的脸', says: ['xinniang_talk', '哪场婚礼没个捣乱的，我笑'] },
    { id: 8, tips: '拖动伴娘的头纱给新娘', says: ['banniang_talk', '海边太晒，我借来挡挡'] },
    { id: 9, tips: '上滑新娘的裙子', says: ['xinniang_talk', '提起来才蓬，花了我八百块'] },
    { id: 10, tips: '点击伴郎的脸', says: ['banlang_talk', '新娘真好看，可惜没等我'] },
    { id: 11, tips: '拖动伴娘到伴郎，让他们换位置' },
  ],
  vain: {
    tousha: ['banniang_talk', '给谁戴，新娘在那边呢'],
    waitao: ['banlang_talk', '冷的不是我，红的也不是我'],
    xinlang: ['xinlang_talk', '我站得挺好呀'],
    before_2: { banniang: 'held' },
    before_9: { xinniang_du_box: ['xinniang_talk', '裙子塌着，拍出来像睡衣'] },
    xinniang: ['xinniang_talk', '我才是新娘，对吧'],
    banlang: ['banlang_talk', '我就是来拿衣服的'],
    banniang: ['banniang_talk', '我就站这，不碍事'],
  },
  game: {
    sea: picture(backdrop('seaside')),
    people: group({
      banlang_box: group(
        {
          move: area([0, 0]),
          banlang: figure(groomsman, FEET),
          banlang_lian_box: touched([110, 110], { at: [0, 120] }),
          waitao: carried(undefined, { at: [-88, 2], size: [104, 110] }),
        },
        body(270),
      ),
      xinniang_box: group(
        {
          xinniang: figure(bride, FEET),
          xinniang_lian_box: touched([110, 110], { at: [0, 120] }),
          xinniang_du_box: touched([116, 220], { at: [0, -80] }),
        },
        body(90),
      ),
      xinlang_box: group(
        {
          xinlang: figure(groom, FEET),
          xinlang_lian_box: touched([110, 110], { at: [0, 120] }),
          xinlang_jiao_box: touched([110, 90], { at: [0, -180] }),
        },
        body(-90),
      ),
      banniang_box: group(
        {
          move: area([0, 0]),
          banniang: figure(bridesmaid, FEET),
          tousha: carried(undefined, {
            at: [0, 125], // it hangs down on both sides of her face
            size: [200, 200],
          }),
          banniang_lian_box: touched([110, 100], { at: [0, 105] }),
          banniang_du_box: touched([110, 145], { at: [0, -20] }),
        },
        body(-270),
      ),
      qiu: picture('icon:watermelon', { at: [-270, -170], size: 110, hidden: true }),
      qianshou: picture('icon:handshake', { at: [-180, -128], size: 64 }),
      banniang_shou_box: touched([100, 130], { at: [-180, -135] }),
    }),
    camera: touched([190, 330], { at: [280, -500] }),
    sheyingshi: figure(
      person('man', {
        wears: 'hoodie',
        color: 'green',
        hair: 'spiky',
        view: 'left',
        slots: { camera: { icon: 'camera', at: 'handRight', size: 100, dx: -26 } },
        acts: { animation: 'peer', shy: { motion: 'idle', mood: 'shy', hides: ['camera'] } },
      }),
      { at: [285, -830], scale: 0.92 },
    ),
  },
});
