// The teacher makes a home visit, and a boy takes all toys away from his father. She has come for the father: he owes her a holiday essay, of thirty years ago.

import { animal, drawProp, person } from '../../../art/index.ts';
import { backdrop, carried, figure, picture } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

const hidden = true;
const chest = [180, 150, { at: [105, -400] }] as const;
const worn = (
  inHand: 'cloak' | 'icon:party-popper' | 'icon:lollipop' | 'icon:water-pistol',
  at: readonly [number, number],
  size: readonly [number, number] = [90, 90],
) => carried(undefined, { at, size, inHand });
const father = person('father', {
  mood: 'joy',
  slots: {
    before_1: { look: 'cape', color: 'red' },
    before_2: { look: 'partyHat' },
    before_3: { icon: 'lollipop', at: 'handRight', size: 90 },
    before_4: { icon: 'water-pistol', at: 'handLeft', size: 90 },
  },
  acts: {
    animation: { motion: 'idle', mood: 'joy' },
    at_4: { motion: 'idle', mood: 'cry' },
    at_8: { motion: 'idle', mood: 'angry' },
    at_win: { motion: 'bow', mood: 'scared' },
    at_win3: { motion: 'point', mood: 'shy' },
    at_lose: { motion: 'still', mood: 'shy' },
  },
});
const boy = person('schoolboy', {
  mood: 'worried',
  slots: { glasses: { look: 'glasses' } },
  acts: {
    animation: { motion: 'handsOnHips', mood: 'angry' },
    at_win2: { motion: 'still', mood: 'shocked' },
    at_lose: { motion: 'coverEyes', mood: 'shy' },
  },
});
const teacher = person('oldWoman', {
  color: 'navy',
  mood: 'neutral',
  slots: { glasses: { look: 'glasses' }, ben: { icon: 'ledger', at: 'handLeft', size: 90 } },
  acts: {
    at_come: 'walk',
    at_win: { motion: 'point', mood: 'angry' },
    at_win2: { motion: 'argue', mood: 'angry' },
    at_lose: { motion: 'no', mood: 'bored' },
  },
});
const dog = animal('dog', { mood: 'happy', acts: { at_win3: 'still', at_win4: { motion: 'still', mood: 'shocked' } } });

export default doorScene({
  id: 30024,
  name: '突击家访',
  title: '把爸爸的玩具收完再开门',
  levelType: '搞笑',
  view: { at: [-20, -110], width: 750 },
  bubbles: {
    talk1: { at: [10, 5], voice: 'boy' },
    talk2: { at: [235, 35], tail: 'right', voice: 'oldWoman' },
    talk3: { at: [-200, 65], voice: 'man' },
    talk4: { at: [-310, -270], voice: 'monster' },
  },
  lines: {
    start: ['talk1', '爸，老师来家访，像个大人行吗'],
    start2: ['talk3', '再玩五分钟嘛'],
    not_9: ['talk1', '先别开，他手里还有玩的'],
    win: ['talk2', '李大壮，我找的是你'],
    win2: ['talk2', '你的暑假作文，欠了三十年'],
    win3: ['talk3', '老师，被狗吃了'],
    win4: ['talk4', '三十年前还没我呢'],
    lose: ['talk2', '这个家，谁管谁呀'],
  },
  tray: { what: 'icon:key', count: 1, size: 100 },
  room: {
    room: picture(backdrop('livingRoom')),
    men: door(9),
  },
  scene: {
    baba: figure(father, { at: [-200, -420], scale: 0.9 }),
    mainSk: figure(boy, { at: [15, -410], scale: 0.84 }),
    gou: figure(dog, { at: [-320, -445], scale: 0.42 }),
    guest: figure(teacher, { at: [235, -420], scale: 0.88, hidden }),
    xiangzi: picture(drawProp('chest', { open: 1, inside: [] }), { at: [105, -400], size: 170 }),
    pifeng: worn('cloak', [-200, -300], [220, 150]),
    maozi: worn('icon:party-popper', [-200, 95]),
    tang: worn('icon:lollipop', [-80, -205]),
    qiang: worn('icon:water-pistol', [-300, -200]),
    xiong: carried('icon:teddy-bear', { at: [-110, -390], size: 110 }),
    youxi: carried('icon:video-game', { at: [95, -95], size: 100 }),
    huaban: carried('icon:skateboard', { at: [-215, -435], size: 130 }),
    jimu: carried('blocks', { at: [300, -400], size: 110 }),
  },
  steps: [
    { id: 1, tips: '拖动爸爸的披风到箱子', says: '披风摘了，地球先别救', area: chest, takes: 'pifeng' },
    { id: 2, tips: '拖动爸爸的尖帽子到箱子', says: '又不是你生日', area: chest, takes: 'maozi' },
    { id: 3, tips: '拖动爸爸的棒棒糖到箱子', says: '糖没收，你牙还补着呢', area: chest, takes: 'tang' },
    { id: 4, tips: '拖动爸爸的水枪到箱子', says: ['talk3', '那把是我攒钱买的'], area: chest, takes: 'qiang' },
    { id: 5, tips: '拖动玩具熊到箱子', says: ['talk3', '没它我睡不着'], area: chest, takes: 'xiong' },
    { id: 6, tips: '拖动游戏机到箱子', says: '写完家务再玩', area: chest, takes: 'youxi' },
    { id: 7, tips: '拖动滑板到箱子', says: '上班骑滑板，你都四十了', area: chest, takes: 'huaban' },
    { id: 8, tips: '拖动积木到箱子', says: ['talk3', '我搭的别墅，就这么拆了'], area: chest, takes: 'jimu' },
    { id: 9, tips: '最后拖动钥匙到门', area: DOOR },
  ],
});
