interface Course {
  startedAt: number;
  steps: string[];
  problems: string[];
  /** Brings the steps of a good walk, too. */
  isLoud: boolean;
}

/** Says how a walk went, and whether it went well. */
export const report = (name: string, { startedAt, steps, problems, isLoud }: Course) => {
  const seconds = ((performance.now() - startedAt) / 1000).toFixed(1);
  const lines = [`${problems.length ? '✗' : '✓'} ${name} (${seconds} s)`];
  if (isLoud || problems.length)
    lines.push(...steps.map((step) => `    ${step}`), ...problems.map((text) => `  ! ${text}`));
  console.log(lines.map((line) => `  ${line.replace(/\s+/g, ' ').slice(0, 300)}`).join('\n'));
  return !problems.length;
};
