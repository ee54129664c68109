export const employerButtons = ['Marlow Foods', 'Grovane', 'Bright Harbor Clinic']
  .map((name) => `<button data-employer="${name}">${name}</button>`)
  .join('\n');

/** Lets a page do something for the employer that is chosen, and have them send the pay here. */
export const employerScript = `
  const onEmployer = (action) => {
    for (const button of document.querySelectorAll('[data-employer]'))
      button.addEventListener('click', () => action(button.dataset.employer));
  };
  const switchPay = (token, employer) =>
    fetch('switches', {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ token, employer }),
    }).then(({ ok }) => ok);
`;
