/** Says how far a long work is, in one line, or four times where nobody watches. Call the answer after each job. */
export function progress(what: string, jobs: number): () => void {
  let done = 0;
  const say = () => {
    const line = `${what} … ${jobs > 0 ? Math.floor((done / jobs) * 100) : 100} %`;
    if (process.stderr.isTTY) process.stderr.write(`\r${line}${done < jobs ? '' : '\n'}`);
    else if (done % Math.ceil(jobs / 4) === 0 || done === jobs) console.error(line);
  };
  say();
  return () => {
    done++;
    say();
  };
}
