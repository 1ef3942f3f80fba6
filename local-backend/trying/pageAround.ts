import { Hono } from 'hono';
import { html, raw } from 'hono/html';
import type { World } from '../World';
import type { Choice, LoneScreen, Subject } from './Subject';
import { subjects } from './subjects';

/** On a wide window the application stands in a window of a phone's size, so that it measures itself by that. */
const style = `
  body { margin: 0; display: flex; justify-content: center; align-items: center; gap: 48px; height: 100dvh;
    background: #dfe3e6; color: #1c2730; font: 14px/1.45 system-ui, sans-serif }
  iframe { flex: none; border: 0; width: 100vw; height: 100dvh; background: #fff }
  aside { display: none; width: 420px; max-height: calc(100dvh - 32px); overflow: auto }
  h1 { font-size: 20px } h2 { margin: 24px 0 8px; font-size: 16px } h3 { margin: 12px 0 4px; font-size: 14px }
  p { margin: 4px 0 } td { padding: 2px 12px 2px 0; vertical-align: top }
  button, select { margin: 0 4px 4px 0; padding: 4px 10px; border: 1px solid #9aa7b1; border-radius: 6px;
    background: #fff; font: inherit; cursor: pointer }
  @media (min-width: 600px) {
    iframe { width: 390px; height: min(844px, 100dvh - 32px); border-radius: 24px; box-shadow: 0 8px 40px #01468040 }
  }
  @media (min-width: 900px) { aside { display: block } }`;

const script = `
  const phone = document.querySelector('iframe');
  phone.src = phone.dataset.application + location.search + location.hash;
  for (const button of document.querySelectorAll('[data-screen]'))
    button.onclick = () => phone.contentWindow.postMessage(JSON.parse(button.dataset.screen), new URL(phone.src).origin);
  for (const select of document.querySelectorAll('select'))
    select.onchange = () => fetch('/trying', { method: 'POST', body: JSON.stringify({ name: select.name, value: select.value }) });`;

const choiceOf = (world: World, { name, options, chosen }: Choice) =>
  html`<p>
    <label
      >${name}
      <select name="${name}">
        ${Object.entries(options).map(
          ([value, words]) =>
            html`<option value="${value}" ${value === chosen(world) ? 'selected' : ''}>${words}</option>`,
        )}
      </select></label
    >
  </p>`;

const standInsOf = (world: World, { title, hints = [], choices = [] }: Subject) =>
  hints.length + choices.length > 0 &&
  html`<h3>${title}</h3>
    ${choices.map((choice) => choiceOf(world, choice))}${hints.map((hint) => html`<p>${hint}</p>`)}`;

const buttonOf = ({ name, path, params }: LoneScreen) =>
  html`<button data-screen="${JSON.stringify({ path, params })}">${name}</button>`;

const screensOf = ({ title, screens = [] }: Subject) =>
  screens.length > 0 &&
  html`<h3>${title}</h3>
    ${screens.map(buttonOf)}`;

const page = (world: World, application: string) =>
  html`<!doctype html>
    <html lang="es-MX">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>Tolvek</title>
        ${raw(`<style>${style}</style>`)}
      </head>
      <body>
        <iframe title="Tolvek" data-application="${application}" allow="clipboard-write; geolocation; camera"></iframe>
        <aside lang="en">
          <h1>Try Tolvek</h1>
          <p>Nothing here is real, and all is forgotten when the back end stops.</p>
          <p><button data-screen="${JSON.stringify({ back: true })}">◁ Android's back key</button></p>
          <h2>Phone numbers to sign in with, and their codes</h2>
          <table>
            ${world.accounts.map(
              ({ phoneNumber, accessCode, note }) =>
                html`<tr>
                  <td>${phoneNumber}</td>
                  <td>${accessCode}</td>
                  <td>${note}</td>
                </tr>`,
            )}
            <tr>
              <td>any other</td>
              <td>1234</td>
              <td>registers a new shop</td>
            </tr>
          </table>
          <h2>What the stand-ins do next</h2>
          ${subjects.map((subject) => standInsOf(world, subject))}
          <h2>Screens that no screen opens</h2>
          <p>Sign in first.</p>
          ${subjects.map(screensOf)}
        </aside>
        ${raw(`<script>${script}</script>`)}
      </body>
    </html>`;

/** The place to try things: the phone, and beside it what one needs to know. */
export const pageAround = (world: World, application = '/app') =>
  new Hono()
    .get('/', (context) => context.html(page(world, application)))
    .post('/trying', async (context) => {
      const { name, value } = await context.req.json<{ name: string; value: string }>();
      const choice = subjects.flatMap(({ choices = [] }) => choices).find((one) => one.name === name);
      if (!choice || !Object.hasOwn(choice.options, value)) return context.notFound();
      choice.choose(world, value);
      return context.body(null, 204);
    });
