import { drawBackdrop } from '/work/wt/s8choose/art/index.ts';
import { png } from '/work/wt/s8choose/player/painter.ts';
import { writeFileSync } from 'node:fs';
const names = process.argv.slice(2);
const W=420,H=747;
const svg = names.map((n,i)=>{ const [a,p]=n.split(':'); return `<svg x="${i*W}" y="0" width="${W-6}" height="${H}" viewBox="0 0 750 1334">${drawBackdrop(a as never,(p??'day') as never).svg()}</svg>`}).join('');
writeFileSync('/work/wt/s8choose/photos/bd.png', await png(svg, W*names.length, H));
process.exit();
