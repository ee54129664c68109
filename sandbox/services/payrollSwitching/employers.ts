export const employerButtons = ['Marlow Foods', 'Grovane', 'Bright Harbor Clinic']
  .map((name) => `<button data-employer="${name}">${name}</button>`)
  .join('\n');

/** Lets a page do something for the employer that is chosen, and have the pay switched. */
export const employerScript = `
  const onEmployer = (action) => {
    for (const button of document.querySelectorAll('[data-employer]'))
      button.addEventListener('click', () => action(button.dataset.employer));
  };
  const switchPay = (token) =>
    fetch('switches', {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ token }),
    }).then(({ ok }) => ok);
`;
